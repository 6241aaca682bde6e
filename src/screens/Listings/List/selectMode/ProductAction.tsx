import { Icon } from '#/components/Icon';
import { Box, Center, type ColorValue, HStack, Spinner, Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { ProductBadge } from '#/components/ProductGlyph';
import { useShowToast } from '#/core/state/toastState';
import { type TextKey, translate } from '#/core/texts';
import { lookOf, type Product, PRODUCTS } from '#/features/products/products';

const GREY = { color: '$grey200', bgColor: '$grey50' };

interface ProductActionProps {
  product: Product;
  active: boolean;
  isLoading?: boolean;
  /** Why the product cannot be bought. The row then wears a badge, and a tap shows this text. */
  obstacle?: TextKey;
  onPress: () => void;
}

export function ProductAction({ product, active, isLoading, obstacle, onPress }: ProductActionProps) {
  const showToast = useShowToast();
  const look = lookOf(product);
  const label = translate(PRODUCTS[product].label);

  const press = () => {
    if (!obstacle) return onPress();
    showToast('warning', obstacle);
  };

  return (
    <PressableWithEffect
      testID={`ad-bottomsheet-${product}-btn`}
      // A button that is disabled could not tell why.
      accessibilityLabel={active || !obstacle ? label : `${label}, ${translate('unavailable')}`}
      isDisabled={!active && !obstacle}
      onPress={press}
    >
      <HStack alignItems="center" gap="$3" px="$4" minH="$11">
        <Center w={32} h={32}>
          {isLoading ? (
            <Spinner size="small" />
          ) : (
            <ProductBadge look={active ? look : { ...look, ...GREY }} across={32} />
          )}
          {obstacle ? <InfoBadge color={look.color as ColorValue} /> : null}
        </Center>
        <Text color={active ? '$grey800' : '$grey500'}>{label}</Text>
      </HStack>
    </PressableWithEffect>
  );
}

// A glyph: large text would push a letter out of the circle, and the button's name does not have it.
const InfoBadge = ({ color }: { color: ColorValue }) => (
  <Box position="absolute" top={-2} right={-2} borderRadius="$full" bg="$white">
    <Icon name="info" size={3.5} color={color} />
  </Box>
);
