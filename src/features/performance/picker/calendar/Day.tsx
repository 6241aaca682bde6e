/*
 * Draws one day as a round button, with a piece of the range's band behind it where the range
 * covers the day. The cell arrives worked out by getGrids, so only its looks are decided here. A
 * piece that is not cropped runs to the edge of its cell, where it meets its neighbour's.
 */
import { chosenState } from '@sellvane/platform/chosenState';
import { memo } from 'react';
import { Box, Center, Pressable, Text } from '#/components/kit';
import { formatDate } from '../formatDate';
import type { DayCell } from './getGrids';

const SIZE = 46;
/**
 * Serves as the negative margin too: a cropped band starts at the middle of the cell and is pulled
 * back by 23, to the edge of the circle.
 */
const RADIUS = SIZE / 2;

// A cropped band begins, or ends, under the day's circle in the middle of the cell.
const fromCircle = {
  left: '50%',
  ml: -RADIUS,
  borderTopLeftRadius: RADIUS,
  borderBottomLeftRadius: RADIUS,
} as const;
const toCircle = {
  right: '50%',
  mr: -RADIUS,
  borderTopRightRadius: RADIUS,
  borderBottomRightRadius: RADIUS,
} as const;

/** A tap builds all grids anew, but only the days that it has changed are drawn again. */
export const Day = memo(function Day({ onTap, ...cell }: DayCell & { onTap: (day: Date) => void }) {
  // These are all numbers and booleans, which memo compares by value. Skipping a day also needs an
  // onTap that stays the same function.
  const { year, month, dayOfMonth, selected, inRange, leftCrop, rightCrop, isToday, disabled } = cell;
  // Built here because a Date among the props would be a new object in each grid and defeat memo.
  const date = new Date(year, month, dayOfMonth);
  return (
    <Center flex={1} opacity={disabled ? 0.3 : 1}>
      {inRange ? (
        <Box
          position="absolute"
          top={0}
          bottom={0}
          bg="$blue200"
          {...(leftCrop ? fromCircle : { left: 0 })}
          {...(rightCrop ? toCircle : { right: 0 })}
        />
      ) : null}
      <Pressable
        testID={`date-picker-day-${year}-${month}-${dayOfMonth}`}
        role="button"
        accessibilityLabel={formatDate(date, 'dddd D MMMM')}
        {...chosenState(selected)}
        isDisabled={disabled}
        w={SIZE}
        h={SIZE}
        alignItems="center"
        justifyContent="center"
        borderRadius={RADIUS}
        borderWidth="$1"
        borderColor={isToday ? '$blue500' : 'transparent'}
        bg={selected ? '$blue500' : 'transparent'}
        onPress={() => onTap(date)}
      >
        <Text
          color={selected ? '$singletons50' : isToday ? '$blue500' : '$singletonsBlack'}
          maxFontSizeMultiplier={1.5}
          selectable={false}
        >
          {dayOfMonth}
        </Text>
      </Pressable>
    </Center>
  );
});
