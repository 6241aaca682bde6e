import { capitalizeWords } from '@sellvane/platform/capitalizeWords';
import { isRTL } from '@sellvane/platform/mirror';
import { Text, View } from 'react-native';
import { type Lead, prepareLeadsName, useDay } from '#/features/leads/lead';
import { styles } from './cardStyles';
import type { LeadItemProps } from './LeadItem';

/** Who has asked, and on phones when. Yesterday's leads stand out until they have been opened. */
export function NameLine({ lead, read, isLarge }: LeadItemProps) {
  const day = useDay(lead.date_sent);
  return (
    <View style={styles.nameLine}>
      <Text testID="leads-name" numberOfLines={2} style={isLarge ? styles.wideName : styles.name}>
        {prepareLeadsName(lead.user_first_name, lead.user_last_name)}
      </Text>
      {isLarge ? null : (
        <Text testID="leads-date" style={day.isYesterday && !read ? styles.unreadDate : styles.date}>
          {day.text}
        </Text>
      )}
    </View>
  );
}

export function CarName({ lead, isLarge }: { lead: Lead; isLarge: boolean }) {
  const make = isRTL ? lead.car_make_ar : lead.car_make;
  const model = isRTL ? lead.car_model_ar : lead.car_model;
  return (
    <Text testID="leads-make" numberOfLines={2} style={isLarge ? styles.wideCar : styles.car}>
      {capitalizeWords([make, model].filter(Boolean).join(' • '))}
    </Text>
  );
}
