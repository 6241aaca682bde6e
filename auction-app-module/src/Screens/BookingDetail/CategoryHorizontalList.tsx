/*
 * Shows a booking's reference numbers and its creation date as a row of captioned icons that
 * scrolls sideways. A table pairs each label and icon with its value, entries without a value are
 * dropped, and the card is drawn from what remains.
 */
import { capitalizeWords } from '@sellvane/platform/capitalizeWords';
import { isWeb } from '@sellvane/platform/device';
import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { inOnePiece } from '@sellvane/platform/mirror/directed';
import { StyleSheet, View } from 'react-native';
import {
  IC_BOOKING_BUYER_LEAD,
  IC_BOOKING_CAR_REF_NO,
  IC_BOOKING_CREATED_DATE,
  IC_BOOKING_REF_NO,
  IC_CRM_PAYMENT_REF_NO,
  IC_DISCOUNT,
} from '../../Assets/Images';
import { TIME_YEAR_DAY_MONTH_DATE_FORMAT } from '../../Constants/Constants';
import { getDateInDesiredFormat } from '../../Helpers/dates';
import type { Booking } from '../../Records/Booking';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { Card } from '../../Widgets/Card';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { Icon } from '../../Widgets/Icon';
import { detailStyles } from './DetailCard';

/**
 * The order of the table is the order on the screen. flatMap filters and reshapes in one pass: an
 * empty array removes an entry, an object keeps it. Missing and empty values go, and so does '0',
 * which counts as no reference: '0' is dropped while '12' stays. Only the first CRM payment is
 * looked at, and an empty list of payments gives undefined there. The const assertion keeps the
 * labels as literal types for translate.
 */
const referencesOf = ({ reference_number, inventory, crm_lead, crm_payments, offer, created_at }: Booking) =>
  (
    [
      ['BookCar.bookingRef', IC_BOOKING_REF_NO, reference_number],
      ['BookCar.carRef', IC_BOOKING_CAR_REF_NO, inventory?.car?.reference_number],
      ['BookCar.buyerRef', IC_BOOKING_BUYER_LEAD, crm_lead?.reference_number],
      ['BookCar.crmPayment', IC_CRM_PAYMENT_REF_NO, crm_payments?.[0]?.reference_number],
      ['BookCar.offerRef', IC_DISCOUNT, offer?.reference_number],
      [
        'BookCar.createdAt',
        IC_BOOKING_CREATED_DATE,
        getDateInDesiredFormat(created_at, TIME_YEAR_DAY_MONTH_DATE_FORMAT),
      ],
    ] as const
  ).flatMap(([label, icon, value]) => (value && value !== '0' ? { label, icon, value } : []));

/** The numbers under which the back office knows a booking. */
export function CategoryHorizontalList({ booking }: { booking: Booking }) {
  const references = referencesOf(booking);
  // Without this check a booking with no references would still draw an empty card.
  if (!references.length) return null;
  // The label serves as the key because it occurs once in the table. The dividing line depends on
  // the position after filtering, so the first item shown has none on its left even when the
  // booking reference is missing.
  return (
    <Card>
      <ScrollView
        testID="booking-references"
        horizontal
        bounces={false}
        // A mouse cannot swipe.
        showsHorizontalScrollIndicator={isWeb}
        contentContainerStyle={styles.items}
      >
        {references.map(({ label, icon, value }, position) => (
          <View key={label} style={[styles.item, position > 0 && styles.separated]}>
            <Icon img={icon} size={24} />
            <CustomFontTextView style={detailStyles.caption}>
              {capitalizeWords(translate(label))}
            </CustomFontTextView>
            <CustomFontTextView style={detailStyles.value}>
              {inOnePiece(capitalizeWords(value))}
            </CustomFontTextView>
          </View>
        ))}
      </ScrollView>
    </Card>
  );
}

/**
 * flexGrow on both the content and the items spreads a few references over the full width; when
 * they need more room than that, the row scrolls.
 */
const styles = StyleSheet.create({
  items: { flexGrow: 1 },
  item: {
    flexGrow: 1,
    alignItems: 'center',
    gap: MetricsSizes.small,
    marginVertical: MetricsSizes.medium,
    paddingHorizontal: MetricsSizes.regular,
  },
  separated: { borderLeftWidth: 1, borderColor: Colors.horizontalSeperator },
});
