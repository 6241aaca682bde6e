import { directed } from '@sellvane/platform/mirror/directed';
import { type ColorValue, HStack, Text, Progress, ProgressFilledTrack } from '#/components/kit';
import { currencyFormat } from '#/core/format';

interface UsedOfTotalProps {
  used: number;
  total: number;
  /** Follows the total. */
  unit?: string;
  /** Between the figures and the slash. */
  gap?: number;
  totalColor?: ColorValue;
}

/** The whole figures of the one balance. Each is a text of its own, so that Arabic reads them in the same order. */
export function UsedOfTotal({ used, total, unit, gap = 0, totalColor }: UsedOfTotalProps) {
  return (
    <HStack alignItems="baseline" gap={gap}>
      <Text testID={directed('text-value', 'textout-of')} fontFamily="$heading" color="$grey1000">
        {currencyFormat(used)}
      </Text>
      <Text>/</Text>
      <Text testID={directed('textout-of', 'text-value')} color={totalColor}>
        {unit ? `${currencyFormat(total)} ${unit}` : currencyFormat(total)}
      </Text>
    </HStack>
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
    <Progress size="sm" value={used} max={total} bg="$grey100" accessibilityLabel={label}>
      <ProgressFilledTrack bg={color as ColorValue} />
    </Progress>
  );
}
