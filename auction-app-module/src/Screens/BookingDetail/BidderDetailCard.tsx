/*
 * Shows who made a booking: a circle with the initial, then name, phone and email, where each part
 * that is missing or empty is left out on its own.
 */
import { inOnePiece } from '@sellvane/platform/mirror/directed';
import { StyleSheet, View } from 'react-native';
import type { Booking } from '../../Records/Booking';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { DetailCard, detailStyles } from './DetailCard';

/**
 * Takes the bidder's fields as props, so the caller has to rule out a missing bidder before
 * spreading it.
 */
export function BidderDetailCard({ name, phone, email }: NonNullable<Booking['bidder']>) {
  // Destructuring takes the first whole code point, so a character outside the basic plane is not
  // cut in half. ' omar' gives 'o', drawn as 'O'; a missing or blank name leaves this undefined
  // and drops the circle.
  const [initial] = name?.trim() ?? '';
  return (
    <DetailCard heading={translate('BookCar.bidderDetail')}>
      <View style={detailStyles.row}>
        {initial ? (
          <View style={styles.nameCircle}>
            <CustomFontTextView style={styles.initial}>{initial.toUpperCase()}</CustomFontTextView>
          </View>
        ) : null}
        <View style={detailStyles.rest}>
          {name ? <CustomFontTextView style={detailStyles.value}>{name}</CustomFontTextView> : null}
          {phone ? <CustomFontTextView style={styles.contact}>{inOnePiece(phone)}</CustomFontTextView> : null}
          {email ? <CustomFontTextView style={styles.contact}>{email}</CustomFontTextView> : null}
        </View>
      </View>
    </DetailCard>
  );
}

/**
 * The radius of 22 is half of 44, which makes the square a circle; change them together.
 */
const styles = StyleSheet.create({
  nameCircle: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.lightRed,
  },
  initial: { fontFamily: FontFamily.semiBold, fontSize: FontSize.extraLarge, color: Colors.primary },
  contact: { color: Colors.subtitleColor, lineHeight: 22 },
});
