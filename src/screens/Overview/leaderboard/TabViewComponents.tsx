import { ahead, SwipePages, turnTo } from '@sellvane/platform/swipe/SwipePages';
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { Box, HStack, Pressable, Text, tokens } from '#/components/kit';
import { Section } from '#/components/Section';

interface TabRoute {
  key: string;
  title: string;
  content: ReactNode;
}

interface TabViewComponentsProps {
  routes: TabRoute[];
  /** No figures will come that it should keep room for. */
  isEmpty?: boolean;
}

const roomForFigures = { minHeight: 780, '$md-minHeight': 600, '$lg-minHeight': 700 };

/** A card of pages under their tabs. All are drawn at once; a swipe or a press brings one into view. */
export function TabViewComponents({ routes, isEmpty }: TabViewComponentsProps) {
  const [page, setPage] = useState(0);
  const progress = useSharedValue(0);
  const indicator = useAnimatedStyle(() => ({
    transform: [{ translateX: `${ahead * progress.get() * 100}%` }],
  }));

  const choose = (index: number) => {
    setPage(index);
    turnTo(progress, index);
  };

  return (
    <Section p="$0" overflow="hidden" {...(isEmpty ? { minHeight: 300 } : roomForFigures)}>
      <HStack role="tablist" borderBottomWidth="$1" borderColor="$grey100">
        {routes.map(({ key, title }, index) => (
          <Pressable
            key={key}
            testID={`overview-page-tab-${key}`}
            role="tab"
            aria-selected={index === page}
            flex={1}
            minH="$12"
            justifyContent="center"
            $pressed-opacity={0.4}
            onPress={() => choose(index)}
          >
            <Text fontFamily="$heading" color="$grey1000" textAlign="center">
              {title}
            </Text>
          </Pressable>
        ))}
        <Animated.View style={[styles.indicator, { width: `${100 / routes.length}%` }, indicator]} />
      </HStack>
      <SwipePages progress={progress} page={page} onSettle={setPage} style={styles.pages}>
        {routes.map(({ key, content }) => (
          <Box key={key} testID={`overview-page-${key}`} role="tabpanel" flexGrow={1} px="$4">
            {content}
          </Box>
        ))}
      </SwipePages>
    </Section>
  );
}

const styles = StyleSheet.create({
  indicator: { position: 'absolute', bottom: -1, left: 0, height: 2, backgroundColor: tokens.colors.blue700 },
  pages: { flexGrow: 1 },
});
