import { Icon, type IconName } from '#/components/Icon';
import { HStack, Text } from '#/components/kit';
import { currencyFormat } from '#/core/format';
import { useFormatMessage } from '#/core/texts';
import type { Listing } from '../listing';

export function YearKiloMeter({ year, kilometers }: Pick<Listing, 'year' | 'kilometers'>) {
  const formatMessage = useFormatMessage();
  return (
    <HStack alignItems="center" space="xs">
      <Fact icon="calendar-today" testID="year" text={year} />
      {kilometers === undefined ? null : (
        <Fact
          icon="speed"
          testID="mileage"
          text={`${currencyFormat(Number(kilometers))}${formatMessage('km')}`}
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
      <Text testID={testID} fontFamily="$body" fontSize={12} me="$2">
        {text}
      </Text>
    </>
  );
}
