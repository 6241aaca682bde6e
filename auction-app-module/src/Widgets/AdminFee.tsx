/*
 * Draws the admin fee as one centred sentence: a text, the amount in semi-bold, and a closing
 * text. JSX drops the line breaks between the three parts, so a blank beside the amount has to
 * come from the translations themselves.
 */
import { StyleSheet } from 'react-native';
import { getFormattedAmount } from '../Helpers/amounts';
import { Colors } from '../Theme/Colors';
import { FontFamily, FontSize } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { CustomFontTextView } from './CustomFontTextView';

interface AdminFeeProps {
  /** While it is unknown there is no line: a 0 would promise that there is no fee. */
  adminFee: number | undefined;
  currencyCode: string | undefined;
}

export function AdminFee({ adminFee, currencyCode }: AdminFeeProps) {
  // Compared with `undefined` and not by truthiness: a known fee of 0 still gets its line.
  if (adminFee === undefined) return null;
  return (
    <CustomFontTextView testID="admin-fee" style={styles.line}>
      {translate('OfferDetail.adminFee')}
      <CustomFontTextView style={styles.fee}>{getFormattedAmount(adminFee, currencyCode)}</CustomFontTextView>
      {translate('OfferDetail.willBeCharged')}
    </CustomFontTextView>
  );
}

const styles = StyleSheet.create({
  line: { fontSize: FontSize.small, color: Colors.imagesTintColor, textAlign: 'center' },
  fee: { fontSize: FontSize.small, fontFamily: FontFamily.semiBold },
});
