import { Chip } from '#/components/Chip';
import { HStack, ScrollView } from '#/components/kit';
import type { QuickRange } from '#/core/format';
import { translate } from '#/core/texts';
import { quickRanges } from '../period/periods';

interface CustomRangeTabsProps {
  /** Days of the chosen one. */
  chosen?: number;
  onChoose: (range: QuickRange) => void;
}

/** The chips of the quick ranges. */
export function CustomRangeTabs({ chosen, onChoose }: CustomRangeTabsProps) {
  return (
    <ScrollView horizontal flexGrow={0} showsHorizontalScrollIndicator={false}>
      <HStack ps="$4" pe="$1">
        {quickRanges.map(({ text, days, testID }) => (
          <Chip
            key={days}
            testID={testID}
            text={translate(text)}
            isActive={days === chosen}
            onPress={() => onChoose({ days })}
          />
        ))}
      </HStack>
    </ScrollView>
  );
}
