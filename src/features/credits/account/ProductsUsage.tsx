/*
 * Lists products with their badge, title and used credits, in the order in which the caller has
 * sorted them. A product without a figure shows 0, and one with an unknown slug takes the fallback
 * look. The slug is the key of its row, so it must be unique; the breakdown ensures that by
 * merging duplicates.
 */
import { Box, HStack, Text } from '#/components/kit';
import { ProductBadge } from '#/components/ProductGlyph';
import { translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';
import { CreditAmount } from '#/features/products/CreditsDisplayView';
import { productLook } from '../figures';

/** What each product has used of the one balance. */
export function ProductsUsage({ products }: { products: { product_slug: string; used?: number }[] }) {
  // Large layouts get fixed widths and a divider after each product but the last: of three, the
  // first two have one.
  const isLarge = useIsLargeLayout();
  return (
    <Box
      testID="credits-details"
      flexDirection={isLarge ? 'row' : 'column'}
      flexWrap={isLarge ? 'wrap' : 'nowrap'}
      gap="$3"
      p="$4"
      bg="$grey50"
    >
      {products.map(({ product_slug, used }, index) => (
        <HStack
          key={product_slug}
          testID="product-item"
          alignItems="center"
          gap="$3"
          w={isLarge ? 260 : undefined}
          pe={isLarge ? '$4' : '$0'}
          borderEndWidth={isLarge && index < products.length - 1 ? '$1' : '$0'}
          borderColor="$grey200"
        >
          <ProductBadge look={productLook(product_slug)} across={44} hasBorder />
          <Text flex={1} color="$grey900" textAlign="left">
            {translate(productLook(product_slug).title)}
          </Text>
          <CreditAmount credits={used ?? 0} />
        </HStack>
      ))}
    </Box>
  );
}
