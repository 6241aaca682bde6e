import { type ColorValue, Progress, ProgressFilledTrack } from '#/components/kit';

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
