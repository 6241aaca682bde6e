/*
 * Shows a car's year with its mileage, and separately its price. YearKiloMeter sets pairs of icon
 * and text side by side through Fact, while Price puts the currency before the amount. Both
 * amounts go through Number and currencyFormat, and an undefined one leaves out its whole part,
 * icon or currency included.
 */
import { Icon, type IconName } from '#/components/Icon';
import { HStack, Text } from '#/components/kit';
import { currencyFormat } from '#/core/format';
import { translate } from '#/core/texts';
import type { Listing } from '../listing';

export function YearKiloMeter({ year, kilometers }: Pick<Listing, 'year' | 'kilometers'>) {
  return (
    <HStack alignItems="center" gap="$1">
      <Fact icon="calendar-today" testID="year" text={year} />
      {kilometers === undefined ? null : (
        <Fact
          icon="speed"
          testID="mileage"
          text={`${currencyFormat(Number(kilometers))}${translate('km')}`}
        />
      )}
    </HStack>
  );
}

interface FactProps {
  icon: IconName;
  testID: string;
  text?: string | number;
}

function Fact({ icon, testID, text }: FactProps) {
  return (
    <>
      <Icon name={icon} size={3} />
      <Text testID={testID} fontFamily="$body" variant="caption" me="$2">
        {text}
      </Text>
    </>
  );
}

export function Price({ price }: { price?: number }) {
  // Only undefined hides the price: a price of 0 is still drawn.
  if (price === undefined) return null;
  return (
    <HStack alignItems="baseline" gap="$1">
      <Text testID="price-unit" fontFamily="$medium" fontSize={10}>
        {translate('AED')}
      </Text>
      <Text testID="price" fontFamily="$medium">
        {currencyFormat(Number(price))}
      </Text>
    </HStack>
  );
}
