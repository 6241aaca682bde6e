import { Chip } from '#/components/Chip';
import { HStack, ScrollView } from '#/components/kit';
import { translate } from '#/core/texts';
import { customTabItems } from '../period/periods';

interface CustomRangeTabsProps {
  selectedTab: number;
  onChoose: (item: (typeof customTabItems)[number]) => void;
}

/** The chips of the quick ranges. */
export function CustomRangeTabs({ selectedTab, onChoose }: CustomRangeTabsProps) {
  return (
    <ScrollView horizontal flexGrow={0} showsHorizontalScrollIndicator={false}>
      <HStack ps="$4" pe="$1">
        {customTabItems.map(item => (
          <Chip
            key={item.id}
            testID={item.testID}
            text={translate(item.text)}
            isActive={item.id === selectedTab}
            onPress={() => onChoose(item)}
          />
        ))}
      </HStack>
    </ScrollView>
  );
}
