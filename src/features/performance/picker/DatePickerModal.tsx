import { use, useState } from 'react';
import { Box, OverlayContext } from '#/components/kit';
import { type Period, rangeOf } from '#/core/format';
import { StatsPeriod } from '#/core/vocabulary';
import { useIsLowWindow } from '#/core/windowSize';
import { AnimatedCrossView } from './AnimatedCrossView';
import { Calendar } from './calendar/Calendar';
import { afterTap, afterTyping, choiceOf, periodOf } from './choice';
import { CustomRangeTabs } from './CustomRangeTabs';
import { DatePickerModalContentHeader } from './DatePickerModalContentHeader';
import { DatePickerModalHeader } from './DatePickerModalHeader';
import { DatePickerModalWrapper } from './DatePickerModalWrapper';
import { CalendarEdit } from './typed/CalendarEdit';

interface DatePickerModalProps {
  /** What it opens with. */
  period: Period;
  onConfirm: (period: Period) => void;
}

/** The content of the overlay in which a period of the last 90 days is chosen. Nothing leaves it before Save. */
export function DatePickerModal({ period, onConfirm }: DatePickerModalProps) {
  const { close } = use(OverlayContext);
  const isLow = useIsLowWindow();
  const [validRange] = useState(() => rangeOf({ days: StatsPeriod.ThreeMonths }));
  const today = validRange.endDate;
  const [choice, setChoice] = useState(() => choiceOf(period, today));
  const [isTyping, setTyping] = useState(false);
  const chosen = periodOf(choice);

  return (
    <DatePickerModalWrapper isRow={isLow}>
      <Box zIndex={1} w={isLow ? '45%' : undefined} bg="$singletons50" shadow="2">
        <DatePickerModalHeader onDismiss={close} onSave={chosen && (() => onConfirm(chosen))} />
        <CustomRangeTabs chosen={choice.days} onChoose={range => setChoice(choiceOf(range, today))} />
        <DatePickerModalContentHeader
          range={choice}
          isTyping={isTyping}
          onToggle={() => setTyping(!isTyping)}
        />
      </Box>
      <AnimatedCrossView
        isTyping={isTyping}
        calendar={
          <Calendar
            range={choice}
            validRange={validRange}
            today={today}
            onTap={day => setChoice(before => afterTap(before, day))}
          />
        }
        fields={
          <CalendarEdit
            choice={choice}
            validRange={validRange}
            isInFront={isTyping}
            onType={(end, text) => setChoice(before => afterTyping(before, end, text, validRange))}
          />
        }
      />
    </DatePickerModalWrapper>
  );
}
