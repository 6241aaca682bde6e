import { type ReactNode, useState } from 'react';
import { type ColorValue, Divider, HStack, Text, VStack } from '#/components/kit';
import { translate } from '#/core/texts';
import { levelOfRating, type RatingLevel } from '#/core/vocabulary';
import type { Listing } from '#/features/listings';
import { AppliedProduct } from './AppliedProduct';
import { ProductVasAction } from './ProductVasAction';
import type { ListingVisibilityData } from './visibilityApi';

interface VisibilityFiguresProps {
  data: ListingVisibilityData;
  listing: Listing;
}

export function VisibilityFigures({ data, listing }: VisibilityFiguresProps) {
  const [appliedNow, setAppliedNow] = useState('');
  const { rank_text, rating = '', next_best_action, applied_product } = data;
  const applied = appliedNow || applied_product?.name;
  return (
    <>
      <HStack minHeight={58} borderWidth="$1" borderColor="$grey100" borderRadius="$md">
        <Half title={translate('rank')}>
          <Text fontFamily="$heading" color="$grey1000">
            {rank_text}
          </Text>
        </Half>
        <Divider orientation="vertical" bg="$grey100" />
        <Half title={translate('rating')}>
          <HStack gap="$1">
            <RatingIcon rating={rating} />
            <Text fontFamily="$heading" color="$grey1000">
              {rating}
            </Text>
          </HStack>
        </Half>
      </HStack>
      <Text variant="note" color="$grey500">
        {translate('listing_visibility_note')}
      </Text>
      {next_best_action && !appliedNow ? (
        <HStack flexWrap="wrap" alignItems="center" columnGap="$1">
          <Text color="$grey800">{next_best_action.description}</Text>
          <ProductVasAction action={next_best_action} listing={listing} onApplied={setAppliedNow} />
        </HStack>
      ) : applied ? (
        <AppliedProduct product={applied} />
      ) : null}
    </>
  );
}

function Half({ title, children }: { title: string; children: ReactNode }) {
  return (
    <VStack flex={1} px="$3" py="$2" gap="$1" justifyContent="center">
      <Text variant="caption" color="$grey500">
        {title.toUpperCase()}
      </Text>
      {children}
    </VStack>
  );
}

export function RatingIcon({ rating }: { rating: string }) {
  const look = getRatingLook(rating);
  return look ? (
    <Text aria-hidden fontFamily="$heading" color={look.color}>
      {look.arrow}
    </Text>
  ) : null;
}

const looks: Record<RatingLevel, { color: ColorValue; arrow: string }> = {
  high: { color: '$green500', arrow: '↑' },
  average: { color: '$yellow500', arrow: '→' },
  low: { color: '$primary500', arrow: '↓' },
};

export function getRatingLook(rating: string | undefined) {
  const level = levelOfRating(rating);
  return level && looks[level];
}

export const getRatingColor = (rating?: string): ColorValue =>
  getRatingLook(rating)?.color ?? '$singletons50';
