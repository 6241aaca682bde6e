import { View } from 'react-native';
import { RentalSpecs } from '#/features/leads/RentalSpecs';
import { styles } from './cardStyles';
import type { LeadItemProps } from './LeadItem';
import { LeadPicture } from './LeadPicture';
import { LeadsBadges } from './LeadsBadges';
import { CarName, NameLine } from './NameLine';

/** The card of a lead on a car for rent. Of such a car a lead knows only the year. */
export function RentalLeadItem({ lead, read, isLarge }: LeadItemProps) {
  return (
    <View style={styles.card}>
      <LeadPicture url={lead.image_url} isLarge={isLarge} style={styles.rentalPicture} />
      <View style={isLarge ? styles.wideLines : styles.rentalLines}>
        <NameLine lead={lead} read={read} isLarge={isLarge} />
        {isLarge ? null : <LeadsBadges lead={lead} />}
        <CarName lead={lead} isLarge={isLarge} />
        <RentalSpecs year={lead.year} seats="0" doors="0" luggage="0" />
      </View>
    </View>
  );
}
