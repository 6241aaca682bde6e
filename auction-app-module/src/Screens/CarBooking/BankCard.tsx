/*
 * Draws the receiving account as rows of a label and a value. The names of the bank and of the
 * account come from the translations, the numbers from ConfigManager.receivingAccount. Rows
 * without a value are filtered out before drawing, and a row marked isCopied gets selectable text
 * and a copy button.
 */
import { leftToRight } from '@sellvane/platform/mirror/directed';
import { setStringAsync } from 'expo-clipboard';
import { StyleSheet, View } from 'react-native';
import { IC_COPY, IC_TICK } from '../../Assets/Images';
import { ConfigManager } from '../../Config/ConfigManager';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { ClickableIcon, Icon } from '../../Widgets/Icon';
import { shared } from './styles';

/** The account that receives the payment. A number that the build does not name has no row. */
export function BankCard() {
  // With an IBAN alone, number and swift are empty, and three of the five rows are left.
  const { number, iban, swift } = ConfigManager.receivingAccount;
  // The order here is the order on the screen. The label is also the React key, so no two labels
  // may be the same in any language. The filter drops an empty string just as it drops undefined.
  const rows = [
    { label: translate('BookCar.bankName'), value: translate('BookCar.receivingBankName') },
    { label: translate('BookCar.accountName'), value: translate('BookCar.receivingAccountName') },
    { label: translate('BookCar.accountNumber'), value: number, isCopied: true },
    { label: translate('BookCar.iban'), value: iban, isCopied: true },
    { label: translate('BookCar.swift'), value: swift },
  ].filter(({ value }) => value);

  // The copy button's label includes the row's own label, so that a screen reader can tell two
  // such buttons apart. A clipboard that fails is reported and does not disturb the page.
  return (
    <View testID="booking-bank" style={[shared.card, styles.card]}>
      <View style={shared.row}>
        <View style={styles.disc}>
          <Icon img={IC_TICK} size={10} />
        </View>
        <CustomFontTextView role="heading" style={shared.strong}>
          {translate('BookCar.bankTransfer')}
        </CustomFontTextView>
      </View>
      {rows.map(({ label, value, isCopied }) => (
        <View key={label} style={shared.row}>
          <View style={shared.fill}>
            <CustomFontTextView style={shared.note}>{label}</CustomFontTextView>
            <CustomFontTextView selectable={isCopied} style={isCopied && leftToRight}>
              {value}
            </CustomFontTextView>
          </View>
          {isCopied ? (
            <ClickableIcon
              img={IC_COPY}
              size={18}
              label={`${translate('BookCar.copy')} ${label}`}
              onPress={() => void setStringAsync(value).catch(ConfigManager.report)}
            />
          ) : null}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: MetricsSizes.regular, borderColor: Colors.primary },
  disc: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primary,
  },
});
