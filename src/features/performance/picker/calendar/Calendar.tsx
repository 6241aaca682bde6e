/*
 * Draws a fixed row of weekday names above a scrolling list of months that ends with the month of
 * the last valid day. The range, today and onTap go through Month unchanged, and the only thing
 * held here is a ref to the list.
 */
import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { useRef } from 'react';
import { HStack, Text } from '#/components/kit';
import type { PeriodRange } from '#/core/format';
import { dayjs } from '#/core/format/calendar';
import { formatDate } from '../formatDate';
import { monthsUpTo } from './getGrids';
import { Month } from './Month';

/**
 * Day 0 is Sunday, which matches the first column of getGrids.
 */
const weekdays = [0, 1, 2, 3, 4, 5, 6].map(day => formatDate(dayjs().day(day), 'dd'));

export interface CalendarProps {
  range: Partial<PeriodRange>;
  validRange: PeriodRange;
  today: Date;
  onTap: (day: Date) => void;
}

/** The face of the picker on which a range is tapped. It opens on its last month. */
export function Calendar(props: CalendarProps) {
  const list = useRef<ScrollView>(null);
  // Runs on layout and again when the content's size changes, as the end of the list depends on
  // both.
  const showLastMonth = () => list.current?.scrollToEnd({ animated: false });
  return (
    <>
      <HStack aria-hidden minH={44} alignItems="center">
        {weekdays.map(name => (
          <Text key={name} flex={1} textAlign="center" opacity={0.7}>
            {name}
          </Text>
        ))}
      </HStack>
      <ScrollView
        ref={list}
        showsVerticalScrollIndicator={false}
        decelerationRate="fast"
        onLayout={showLastMonth}
        onContentSizeChange={showLastMonth}
      >
        {monthsUpTo(props.validRange.endDate).map(first => (
          <Month key={first.getTime()} first={first} {...props} />
        ))}
      </ScrollView>
    </>
  );
}
