import { Text } from '#/components/kit';
import { getRatingLook } from './ratings';

export function RatingIcon({ rating }: { rating: string }) {
  const look = getRatingLook(rating);
  return look ? (
    <Text aria-hidden fontFamily="$heading" color={look.color}>
      {look.arrow}
    </Text>
  ) : null;
}
