import { Text } from '#/components/kit';
import { ratings } from './ratings';

export function RatingIcon({ rating }: { rating: string }) {
  const look = ratings[rating];
  return look ? (
    <Text aria-hidden fontFamily="$heading" color={look.color}>
      {look.arrow}
    </Text>
  ) : null;
}
