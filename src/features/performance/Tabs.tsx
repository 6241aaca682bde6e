/*
 * Lets one of several boxes be selected and shows its content underneath. `Tabs` holds the
 * selection, while `Tab` only draws a box and passes presses up. A press first selects and then
 * runs the tab's own callback.
 */
import { type ReactNode, useState } from 'react';
import { Center, HStack, Pressable, Text, VStack } from '#/components/kit';

interface MetricTab {
  /**
   * Serves as the React key, so it must be unique in the row. The selection goes by position, not
   * by this.
   */
  id: number;
  title: string;
  icon?: ReactNode;
  /**
   * Text that is already formatted, so "0" is shown; only a missing or empty one hides the line.
   */
  count?: string;
  /** Runs at each press, also when the tab is the selected one. */
  headerClickCallback?: () => void;
  /**
   * Only the selected content is rendered, always in the same place. Contents of the same
   * component type without keys therefore share one instance, whose inner state survives a change
   * of tab.
   */
  content: ReactNode;
}

/** A row of boxes to choose from, and below it what the chosen one holds. */
export function Tabs({ tabs }: { tabs: MetricTab[] }) {
  // Not adjusted when `tabs` changes: if the list becomes shorter than this position, no box is
  // selected and nothing is shown below.
  const [selected, setSelected] = useState(0);
  return (
    <VStack mt="$3">
      <HStack role="tablist" gap="$2" $md-gap="$3">
        {tabs.map((tab, index) => (
          <Tab
            key={tab.id}
            tab={tab}
            isSelected={index === selected}
            onPress={() => {
              setSelected(index);
              tab.headerClickCallback?.();
            }}
          />
        ))}
      </HStack>
      {tabs[selected]?.content}
    </VStack>
  );
}

/**
 * With an icon the box stacks picture and text, and puts them side by side from the `md` width on.
 * Without one the title stands alone and centred.
 */
function Tab({ tab, isSelected, onPress }: { tab: MetricTab; isSelected: boolean; onPress: () => void }) {
  const { title, icon, count } = tab;
  return (
    <Pressable
      testID="performance-overview-tab"
      role="tab"
      aria-selected={isSelected}
      flex={1}
      minH="$11"
      px="$1"
      py={icon ? '$3' : '$2'}
      gap="$2"
      alignItems="center"
      justifyContent="center"
      borderWidth="$1"
      borderRadius="$md"
      borderColor={isSelected ? '$blue300' : '$grey100'}
      bg={isSelected ? '$blue100' : 'transparent'}
      $md-flexDirection="row"
      $md-justifyContent={icon ? 'flex-start' : 'center'}
      $md-px="$4"
      $md-py="$3"
      $md-gap="$3"
      onPress={onPress}
    >
      {icon ? (
        <Center w="$12" h="$12" borderRadius="$full" bg={isSelected ? '$white' : '$blue50'}>
          {icon}
        </Center>
      ) : null}
      <VStack flexShrink={1} maxWidth="100%" alignItems="center" $md-alignItems="flex-start">
        <Text numberOfLines={1} maxWidth="100%" variant="caption" {...(icon ? besideIcon : alone)}>
          {title}
        </Text>
        {count ? (
          <Text
            fontFamily="$heading"
            fontWeight="$bold"
            color="$grey900"
            lineHeight={22}
            $md-fontSize={20}
            $md-lineHeight={28}
          >
            {count}
          </Text>
        ) : null}
      </VStack>
    </Pressable>
  );
}

/**
 * Title styles, spread after the `caption` variant: a small grey label next to an icon, a heading
 * without one. They may stand below `Tab`, since they are read only when it renders.
 */
const besideIcon = { color: '$grey700', lineHeight: 20, '$md-fontSize': 14 } as const;
const alone = { color: '$grey900', fontFamily: '$heading', '$md-fontSize': 24 } as const;
