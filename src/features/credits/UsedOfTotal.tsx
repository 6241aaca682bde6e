import { directed } from '@sellvane/platform/mirror/directed';
import { type ColorValue, Progress, ProgressFilledTrack, Text } from '#/components/kit';
import { currencyFormat } from '#/core/format';
import { Fraction } from './Fraction';

interface UsedOfTotalProps {
  used: number;
  total: number;
  /** Follows the total. */
  unit?: string;
  slash?: string;
  totalColor?: ColorValue;
}

/** The whole figures of the one balance. */
export function UsedOfTotal({ used, total, unit, slash = '/', totalColor }: UsedOfTotalProps) {
  return (
    <Fraction>
      <Text testID={directed('text-value', 'textout-of')} fontFamily="$heading" color="$grey1000">
        {currencyFormat(used)}
      </Text>
      {slash}
      <Text testID={directed('textout-of', 'text-value')} color={totalColor}>
        {unit ? `${currencyFormat(total)} ${unit}` : currencyFormat(total)}
      </Text>
    </Fraction>
  );
}

interface UsageBarProps {
  /** What is being used, for screen readers. */
  label: string | undefined;
  used?: number;
  total?: number;
  color: string;
}

export function UsageBar({ label, used = 0, total = 0, color }: UsageBarProps) {
  return (
    <Progress value={used} max={total} bg="$grey100" accessibilityLabel={label}>
      <ProgressFilledTrack bg={color as ColorValue} />
    </Progress>
  );
}
