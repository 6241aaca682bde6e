import { StyleSheet, View } from 'react-native';
import { getFormattedAmount } from '../Helpers/amounts';
import { useCurrencyCode } from '../State/hooks';
import { Colors } from '../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { type TextKey, translate } from '../Translations/translate';
import { CustomFontTextView } from './CustomFontTextView';

interface SellerExpectationBandProps {
  label?: TextKey;
  amount: number | undefined;
}

export function SellerExpectationBand({
  label = 'OfferDetail.sellerExpectation',
  amount,
}: SellerExpectationBandProps) {
  const currencyCode = useCurrencyCode();
  return (
    <View testID="seller-expectation" style={styles.band}>
      <CustomFontTextView style={styles.label}>{translate(label)}</CustomFontTextView>
      <CustomFontTextView style={styles.amount}>
        {getFormattedAmount(amount, currencyCode)}
      </CustomFontTextView>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: MetricsSizes.xxregular,
    borderRadius: 6,
    backgroundColor: Colors.lightPurple,
  },
  label: { color: Colors.lightBlack },
  amount: { fontFamily: FontFamily.semiBold, fontSize: FontSize.large },
});
