import { LinearGradient } from 'expo-linear-gradient';
import { HStack, tokens } from '#/components/kit';
import { useFormatMessage } from '#/core/texts';
import { RENTAL_VAS_PRODUCTS } from '#/core/vocabulary';
import { BadgeText } from './BadgeText';
import type { RentalProduct } from './getProductNameForRentalListing';

interface RentalVASBadgesProps {
  product: RentalProduct;
  direction: 'row' | 'column';
}

export function RentalVASBadges({ product, direction }: RentalVASBadgesProps) {
  const formatMessage = useFormatMessage();
  const name = formatMessage(product).toUpperCase();
  return (
    <HStack flexDirection={direction}>
      {product === RENTAL_VAS_PRODUCTS.STANDARD ? (
        <BadgeText color="$grey400">{name}</BadgeText>
      ) : (
        <LinearGradient
          colors={tokens.gradients[product]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={{ paddingHorizontal: 6, paddingVertical: 4, borderRadius: 4 }}
        >
          <BadgeText>{name}</BadgeText>
        </LinearGradient>
      )}
    </HStack>
  );
}
