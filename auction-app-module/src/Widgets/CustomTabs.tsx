import { capitalizeWords } from '@sellvane/platform/capitalizeWords';
import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { SwipePages, turnTo } from '@sellvane/platform/swipe/SwipePages';
import { useChosenInSight } from '@sellvane/platform/useChosenInSight';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Colors } from '../Theme/Colors';
import { FontFamily, MetricsSizes } from '../Theme/sizes';
import { useColumn } from './column';
import { CustomFontTextView } from './CustomFontTextView';

interface CustomTabsProps<Key extends string> {
  routesObject: readonly { key: Key; title: string }[];
  /** The page of each tab. All are built at once. */
  sceneObject: Record<Key, ReactNode>;
  /** The tab to start on, and to return to whenever this or `isFocused` changes. */
  selectedIndex?: number;
  isFocused?: boolean;
  /** Hears of the first tab too. */
  onIndexChanged?: (index: number) => void;
  swipeEnabled?: boolean;
  /** The tabs share the bar's width evenly. */
  defaultTabBarStyle?: boolean;
  background?: string;
  tabBarStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** Pages to swipe through under a bar of their titles. */
export function CustomTabs<Key extends string>({
  routesObject,
  sceneObject,
  selectedIndex = 0,
  isFocused,
  onIndexChanged,
  swipeEnabled,
  defaultTabBarStyle,
  background,
  tabBarStyle,
  labelStyle,
}: CustomTabsProps<Key>) {
  const { reach, column } = useColumn();
  const [index, setIndex] = useState(selectedIndex);
  const [asked, setAsked] = useState({ selectedIndex, isFocused });
  if (asked.selectedIndex !== selectedIndex || asked.isFocused !== isFocused) {
    setAsked({ selectedIndex, isFocused });
    setIndex(selectedIndex);
  }

  const progress = useSharedValue(index);
  const { strip } = useChosenInSight(index, routesObject.length);
  const show = useEffectEvent(() => {
    turnTo(progress, index);
    onIndexChanged?.(index);
  });
  useEffect(() => show(), [index]);

  return (
    <View style={styles.fill}>
      <View style={[styles.bar, { backgroundColor: background ?? Colors.white }, tabBarStyle]}>
        <ScrollView
          ref={strip}
          role="tablist"
          horizontal
          bounces={false}
          nestedScrollEnabled
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.tabs}
        >
          {routesObject.map(({ key, title }, position) => (
            <Pressable
              key={key}
              role="tab"
              aria-selected={position === index}
              testID={`auction-tab-${key}`}
              onPress={() => setIndex(position)}
              style={[styles.tab, defaultTabBarStyle && styles.fill]}
            >
              <CustomFontTextView
                numberOfLines={1}
                style={[styles.label, position === index && styles.selected, labelStyle]}
              >
                {capitalizeWords(title)}
              </CustomFontTextView>
            </Pressable>
          ))}
        </ScrollView>
      </View>
      <SwipePages
        progress={progress}
        page={index}
        onSettle={setIndex}
        isSwipeable={swipeEnabled}
        style={[styles.fill, reach]}
      >
        {routesObject.map(({ key }) => (
          <View key={key} style={[styles.fill, column]}>
            {sceneObject[key]}
          </View>
        ))}
      </SwipePages>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: { borderBottomWidth: 1.5, borderColor: Colors.grayColor },
  tabs: { flexGrow: 1 },
  tab: { height: 48, alignItems: 'center', justifyContent: 'center', paddingHorizontal: MetricsSizes.large },
  label: { fontFamily: FontFamily.semiBold, color: Colors.subtitleColor },
  selected: { color: Colors.primary },
});
