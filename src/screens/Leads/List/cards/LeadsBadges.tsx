import { Text, View } from 'react-native';
import { translate } from '#/core/texts';
import type { Lead } from '#/features/leads/lead';
import { styles } from './cardStyles';

const KINDS = [
  { flag: 'is_sms_lead', label: 'sms' },
  { flag: 'is_phone_lead', label: 'phone' },
  { flag: 'is_whatsapp_lead', label: 'whatsapp' },
] as const;

/** The ways in which the enquirer has made contact. */
export function LeadsBadges({ lead }: { lead: Lead }) {
  const kinds = KINDS.filter(({ flag }) => Number(lead[flag]) === 1);
  return (
    <View style={styles.tags}>
      {/* By their place: a row that is used again changes the words of its tags, and keeps the tags. */}
      {kinds.map(({ label }, place) => (
        <Text key={place} style={styles.tag}>
          {translate(label)}
        </Text>
      ))}
      {kinds.length ? null : <Text style={styles.noTag}>{translate('no_product_applied')}</Text>}
    </View>
  );
}
