import { capitalizeWords } from '@sellvane/platform/capitalizeWords';
import { isRTL } from '@sellvane/platform/mirror';
import { Box, HStack, Text } from '#/components/kit';
import { type TextKey, translate } from '#/core/texts';
import type { Row } from './leaderboardData';

export interface TableColumn {
  title: TextKey;
  key: string;
  /** Its share of the width. */
  space: number;
}

export function Table({ data, header }: { data: Row[]; header: TableColumn[] }) {
  return (
    <Box testID="leaderboard-table" role="table" mt="$5" mb="$4">
      <HStack role="row" minH="$11" alignItems="center" borderRadius="$sm" bg="$grey50">
        {header.map(({ title, key, space }) => (
          <Text
            key={key}
            role="columnheader"
            {...cell(space)}
            fontFamily="$heading"

            // The Arabic word for leads is twice as long.
            fontSize={isRTL ? 13 : 16}
            $md-fontSize={16}
            color="$grey900"
          >
            {translate(title)}
          </Text>
        ))}
      </HStack>
      {data.map((row, index) => (
        <HStack
          key={index}
          role="row"
          minH="$11"
          alignItems="center"
          borderTopWidth={index ? '$1' : '$0'}
          borderColor="$grey100"
        >
          {header.map(({ key, space }) => (
            <Text key={key} role="cell" {...cell(space)} color="$grey1000">
              {capitalizeWords(String(row[key] ?? ''))}
            </Text>
          ))}
        </HStack>
      ))}
    </Box>
  );
}

const cell = (space: number) =>
  ({ flex: space, ms: '$2', me: '$1', textAlign: 'left', numberOfLines: 2 }) as const;
