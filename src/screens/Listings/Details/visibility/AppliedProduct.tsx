import { BulletLine } from '#/components/BulletLine';
import { Text, VStack } from '#/components/kit';
import { useFormatMessage } from '#/core/texts';
import { getProductName } from '#/features/listings/productHistory';

const tips = [
  'listing_visibility_bullet_1',
  'listing_visibility_bullet_2',
  'listing_visibility_bullet_3',
] as const;

/** What else helps a listing that has a product already. */
export function AppliedProduct({ product }: { product: string }) {
  const formatMessage = useFormatMessage();
  return (
    <VStack space="xs">
      <Text variant="paragraph" color="$grey800">
        {formatMessage('listing_visibility_no_action_para', {
          product: getProductName(product, formatMessage),
        })}
      </Text>
      {tips.map(tip => (
        <BulletLine key={tip} lineHeight={21} color="$grey800">
          {formatMessage(tip)}
        </BulletLine>
      ))}
    </VStack>
  );
}
