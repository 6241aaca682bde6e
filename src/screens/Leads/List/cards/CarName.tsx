import { isRTL } from '@sellvane/platform/mirror';
import { Text } from 'react-native';
import type { Lead } from '#/features/leads/lead';
import { Dot } from '#/features/listings/cards';
import { styles } from './cardStyles';

export function CarName({ lead, isLarge }: { lead: Lead; isLarge: boolean }) {
  const make = isRTL ? lead.car_make_ar : lead.car_make;
  const model = isRTL ? lead.car_model_ar : lead.car_model;
  return (
    <Text testID="leads-make" numberOfLines={1} style={isLarge ? styles.wideCar : styles.car}>
      {make}
      {make && model ? <Dot /> : null}
      {model}
    </Text>
  );
}
