/*
 * Tells that a product is already applied, by its name from getProductName, and lists three tips
 * below. It loads nothing and holds no state.
 */
import { BulletLine } from '#/components/BulletLine';
import { Text, VStack } from '#/components/kit';
import { translate } from '#/core/texts';
import { getProductName } from '../history/productHistory';

/**
 * Shown in this order. The const assertion keeps the exact keys for translate, and each also
 * serves as the React key, so they must differ.
 */
const tips = [
  'listing_visibility_bullet_1',
  'listing_visibility_bullet_2',
  'listing_visibility_bullet_3',
] as const;

/** What else helps a listing that has a product already. */
export function AppliedProduct({ product }: { product: string }) {
  return (
    <VStack gap="$1">
      <Text variant="paragraph" color="$grey800">
        {translate('listing_visibility_no_action_para', {
          product: getProductName(product),
        })}
      </Text>
      {tips.map(tip => (
        <BulletLine key={tip} lineHeight={21} color="$grey800">
          {translate(tip)}
        </BulletLine>
      ))}
    </VStack>
  );
}
