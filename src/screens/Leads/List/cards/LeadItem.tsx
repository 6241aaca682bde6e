import { Text, View } from 'react-native';
import { Icon } from '#/components/Icon';
import { currencyFormat } from '#/core/format';
import { translate } from '#/core/texts';
import type { Lead } from '#/features/leads/lead';
import { styles } from './cardStyles';
import { LeadPicture } from './LeadPicture';
import { LeadsBadges } from './LeadsBadges';
import { CarName, NameLine } from './NameLine';

export interface LeadItemProps {
  lead: Lead;
  /** It has been opened on this device. */
  read: boolean;
  isLarge: boolean;
}

/** A figure that is missing is left out, not shown as 0. */
const figureOf = (value: number | string | undefined) =>
  value === '' || Number.isNaN(Number(value)) ? '' : currencyFormat(Number(value));

/** The card of a lead on a car for sale. */
export function LeadItem({ lead, read, isLarge }: LeadItemProps) {
  const kilometers = figureOf(lead.kilometers);
  const price = figureOf(lead.listing_price);
  return (
    <View testID="leads-card" style={styles.card}>
      <LeadPicture url={lead.image_url} isLarge={isLarge} style={styles.picture} />
      <View style={isLarge ? styles.wideLines : styles.lines}>
        <NameLine lead={lead} read={read} isLarge={isLarge} />
        <CarName lead={lead} isLarge={isLarge} />
        <View style={styles.line}>
          {lead.year ? <Icon name="calendar-today" size={3} /> : null}
          <Text testID="leads-year" style={styles.fact}>
            {lead.year}
          </Text>
          {kilometers ? <Icon name="speed" size={3} /> : null}
          <Text testID="leads-kilometers" style={styles.fact}>
            {kilometers ? `${kilometers}${translate('km')}` : ''}
          </Text>
        </View>
        {price ? (
          <View style={styles.priceLine}>
            <Text testID="leads-price-label" style={styles.currency}>
              {translate('AED')}
            </Text>
            <Text testID="leads-price" style={styles.price}>
              {price}
            </Text>
          </View>
        ) : null}
        {isLarge ? null : <LeadsBadges lead={lead} />}
      </View>
    </View>
  );
}
