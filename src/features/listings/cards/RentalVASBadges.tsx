/*
 * Draws what is particular to a rental card: the name of the product that an ad has, and its
 * prices as small tags. The product picks its own text and colours, while the prices are cut to
 * what a row can hold, formatted, and passed to the tag as finished strings.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Icon, type IconName } from '#/components/Icon';
import { type ColorValue, HStack, Text, tokens } from '#/components/kit';
import { currencyFormat } from '#/core/format';
import { translate } from '#/core/texts';
import { RENTAL_VAS_PRODUCTS } from '#/core/vocabulary';
import type { RentalListingDetails, RentalProduct } from '../listing';
import { BadgeText } from './ListingStatusBadges';

/**
 * The product value serves as text key and as key into tokens.gradients, so a new product needs an
 * entry in both. The standard one has no gradient: its name stands in grey, which replaces the
 * white of BadgeText because the caller's props win there.
 */
export function RentalVASBadges({ product }: { product: RentalProduct }) {
  const name = translate(product).toUpperCase();
  return (
    <HStack>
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

interface RentalTagProps {
  currency: string;
  price: string;
  unit: string;
  icon?: IconName;
  bgColor?: ColorValue;
  testId: string;
}

/**
 * It only arranges strings: the caller formats the price and puts the slash before the unit, and
 * the space between them is added here. A price of 90 with the unit "/day" reads "90 /day".
 */
export function RentalTag({ currency, price, unit, icon, bgColor = '$blueGray200', testId }: RentalTagProps) {
  // Shared by the currency and by the text around price and unit. The nested price sets its own
  // font, weight and size on top.
  const small = { fontSize: 10, fontFamily: '$medium', color: '$grey800' } as const;
  return (
    <HStack testID={testId} alignItems="baseline" gap={2} p="$1" borderRadius={4} bg={bgColor}>
      {icon ? <Icon name={icon} size="md" /> : null}
      <Text {...small}>{currency}</Text>
      {/* The back end words the unit: a Latin one follows its price to the right, also among Arabic. */}
      <Text {...small}>
        <Text variant="caption" fontFamily="$heading" fontWeight="$extrabold" color="$grey800">
          {price}
        </Text>
        {` ${unit}`}
      </Text>
    </HStack>
  );
}

interface RentalPricesBadgesProps {
  rental_details?: RentalListingDetails['details'];
  isDetailPage?: boolean;
}

/** A row of the list has room for two prices. */
const IN_LIST = 2;

/**
 * A missing rental_details becomes an empty array, so slice and map still work and the row holds
 * no tags.
 */
export function RentalPricesBadges({ rental_details = [], isDetailPage }: RentalPricesBadgesProps) {
  // The order of the array decides which prices a list shows: of four, the last two appear on the
  // detail page only. The array itself is not changed, as slice makes a new one.
  const prices = isDetailPage ? rental_details : rental_details.slice(0, IN_LIST);
  return (
    <HStack flexWrap="wrap" gap="$1">
      {prices.map(({ rental_type, rental_price, unit }) => (
        <RentalTag
          key={rental_type}
          testId={`rental-${rental_type}`}
          bgColor="$grey50"
          currency={translate('AED')}
          price={currencyFormat(Number(rental_price))}
          unit={`/${unit}`}
        />
      ))}
    </HStack>
  );
}
