import { inOnePiece, inReadingOrder } from '@sellvane/platform/mirror/directed';
import { lazyPart } from '@sellvane/platform/navigation/lazyScreen';
import { use, useState } from 'react';
import { Icon } from '#/components/Icon';
import { HStack, Overlay, OverlayContext, Text } from '#/components/kit';
import { SheetFailure } from '#/components/LateSheet';
import { Loader } from '#/components/Loader';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { daysOf, type Period } from '#/core/format';
import { translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';
import { quickRanges } from './periods';

const DatePickerModal = lazyPart(
  () => import('../picker/DatePickerModal'),
  'DatePickerModal',
  <Loader />,
  function PickerFailure({ onRetry }) {
    return <SheetFailure onRetry={onRetry} onClose={use(OverlayContext).close} />;
  },
);

interface DurationFilterProps {
  period: Period;
  onPress: (period: Period) => void;
}

/** Names the period, and opens the picker for another. */
export function DurationFilter({ period, onPress }: DurationFilterProps) {
  const isLarge = useIsLargeLayout();
  const [visible, setVisible] = useState(false);
  const quickRange = 'days' in period && quickRanges.find(({ days }) => days === period.days);
  const days = daysOf(period);

  const confirm = (chosen: Period) => {
    setVisible(false);
    onPress(chosen);
  };

  return (
    <HStack flex={1} alignItems="center" justifyContent="space-between">
      {isLarge ? (
        <Text color="$grey900">
          {quickRange
            ? translate('showing_results_for_x_days', { days: quickRange.days })
            : translate('showing_results_from', days)}
        </Text>
      ) : null}
      <PressableWithEffect
        testID="period-filter-btn"
        aria-expanded={visible}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        gap="$1"
        minWidth={isLarge ? 150 : 130}
        maxWidth={isLarge ? 300 : 260}
        flexShrink={1}
        minHeight={36}
        px="$2"
        hitSlop={5}
        borderWidth="$1"
        borderColor="$grey100"
        borderRadius="$md"
        onPress={() => setVisible(true)}
      >
        <Text flexShrink={1} numberOfLines={1} color="$grey600">
          {quickRange
            ? translate(quickRange.text)
            : inReadingOrder(`${inOnePiece(days.startDate)} - ${inOnePiece(days.endDate)}`)}
        </Text>
        <Icon name="keyboard-arrow-down" size="lg" color="$grey600" />
      </PressableWithEffect>
      <Overlay isOpen={visible} label={translate('selectRange')} onClose={() => setVisible(false)}>
        <DatePickerModal period={period} onConfirm={confirm} />
      </Overlay>
    </HStack>
  );
}
