/*
 * Draws one month: its name and year, then a row for each week from getGrids. Places outside the
 * month come as undefined and turn into empty boxes of the same flex, which keeps the days under
 * their weekday names. The place in the grid can serve as a key, as a month's days never move
 * within it.
 */
import { Box, HStack, Text, VStack } from '#/components/kit';
import { formatDate } from '../formatDate';
import type { CalendarProps } from './Calendar';
import { Day } from './Day';
import { getGrids } from './getGrids';

export function Month({ first, range, validRange, today, onTap }: CalendarProps & { first: Date }) {
  return (
    <VStack pb={44}>
      <HStack minH={56} ps="$4" alignItems="center">
        <Text color="$singletonsBlack" opacity={0.7} maxFontSizeMultiplier={1.5} selectable={false}>
          {formatDate(first, 'MMMM YYYY')}
        </Text>
      </HStack>
      {getGrids(first, range, validRange, today).map((week, row) => (
        <HStack key={row} mb={6}>
          {week.map((cell, column) =>
            cell ? <Day key={column} {...cell} onTap={onTap} /> : <Box key={column} flex={1} />,
          )}
        </HStack>
      ))}
    </VStack>
  );
}
