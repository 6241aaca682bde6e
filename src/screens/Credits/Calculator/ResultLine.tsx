import { entriesWith } from '@sellvane/platform/requests/received';
import { Divider, HStack, Text, VStack } from '#/components/kit';
import { ProductBadge } from '#/components/ProductGlyph';
import { type TextKey, translate } from '#/core/texts';
import { OP_VAS_HISTORY_PRODUCTS } from '#/core/vocabulary';
import { productLook } from '#/features/credits/figures';
import { CreditAmount } from '#/features/products/CreditsDisplayView';
import type { ResultRow } from './resultRows';

interface Price {
  name: string;
  credits?: number;
  label?: TextKey;
}

/** A product with what it would cost. */
export function ResultLine({ slug, credits, view360Credits, credits_required_for_refresh }: ResultRow) {
  const look = productLook(slug);
  const prices: Price[] = [
    {
      name: 'credits',
      credits,
      label: slug === OP_VAS_HISTORY_PRODUCTS.SPIN_PHOTOGRAPHY ? 'photos' : undefined,
    },
    { name: '360-spins-credits', credits: view360Credits || undefined, label: 'spins_360' },
    { name: 'refresh-credits', credits: credits_required_for_refresh || undefined, label: 'refresh' },
  ];

  return (
    <HStack py="$3" gap="$3" alignItems="center">
      <ProductBadge look={look} across={44} hasBorder />
      <VStack flex={1} gap="$0.5">
        <Text testID={`result-${slug}-title`} fontFamily="$heading" color="$grey1000">
          {translate(look.title)}
        </Text>
        <HStack flexWrap="wrap" columnGap="$2">
          {entriesWith(prices, 'credits').map((price, index) => (
            <HStack key={price.name} alignItems="center" gap="$1">
              {index > 0 ? <Divider orientation="vertical" h="$4" me="$1" bg="$grey200" /> : null}
              {price.label ? (
                <Text variant="caption" color="$grey600">{`${translate(price.label)}:`}</Text>
              ) : null}
              <CreditAmount testID={`result-${slug}-${price.name}`} credits={price.credits} />
            </HStack>
          ))}
        </HStack>
      </VStack>
    </HStack>
  );
}
