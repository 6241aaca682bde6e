/*
 * Draws one payment as a card: the car's picture and name, the payment's status and time, three
 * columns of figures and a button that opens the receipt. It loads nothing itself: InvoiceScreen
 * hands it the payment, the currency and the receipt's address. What the payment lacks is left out
 * or shown as a dash, so a sparse record still gives a whole card.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { WEBVIEW } from '../../Constants/RouteNames';
import { getFormattedAmount } from '../../Helpers/amounts';
import { getNameOfCar } from '../../Helpers/carNames';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import type { CrmPayment } from '../../Records/Booking';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { AuctionEndedMessage } from '../../Widgets/AuctionEndedMessage';
import { Button } from '../../Widgets/Button';
import { Card } from '../../Widgets/Card';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { RemotePicture } from '../../Widgets/ListingImageView';
import { dividerStyle } from '../../Widgets/styles';

interface InvoiceCardProps {
  data: CrmPayment;
  /**
   * Goes into the formatting of the amount; undefined is allowed here.
   */
  currencyCode: string | undefined;
  /**
   * Without an address, undefined or empty, the button is shown but disabled.
   */
  invoiceUrl: string | undefined;
}

export function InvoiceCard({ data, currencyCode, invoiceUrl }: InvoiceCardProps) {
  const navigation = useNavigation();
  // A payment may come without its inventory, and an inventory without its car. Everything that is
  // read from the car has to cope with undefined.
  const car = data.inventory?.inventoriable;
  // The widths add up to 100%, so a column that grows must take its share from another. The labels
  // are translation keys and serve as React keys too, so they must differ. With "as const" they
  // keep their exact text, which the comparison with 'Invoices.totalAmount' is checked against.
  const blocks = [
    { label: 'Invoices.carRef', value: data.inventory?.reference_number, width: '25%' },
    { label: 'Invoices.paymentRef', value: data.reference_number, width: '35%' },
    { label: 'Invoices.totalAmount', value: getFormattedAmount(data.amount, currencyCode), width: '40%' },
  ] as const;

  // An empty status draws no chip. In the columns an empty value becomes '-', and the line on the
  // left is drawn from the second column on, so three columns get two lines. A long name of a car
  // is cut after two lines and leaves the chip its room.
  return (
    <Card>
      <View testID={`invoice-card-${data.id}`} style={styles.content}>
        <View style={styles.car}>
          <View style={styles.picture}>
            <RemotePicture url={car?.main_picture?.original} contentFit="cover" />
          </View>
          <View style={styles.rest}>
            <View style={styles.car}>
              <CustomFontTextView numberOfLines={2} style={[styles.rest, styles.name]}>
                {getNameOfCar(car)}
              </CustomFontTextView>
              {data.status?.name ? (
                <CustomFontTextView style={styles.chip}>{data.status.name}</CustomFontTextView>
              ) : null}
            </View>
            <AuctionEndedMessage time={data.transaction_date} lines={2} leftAlign />
          </View>
        </View>
        <View style={styles.blocks}>
          {blocks.map(({ label, value, width }, position) => (
            <View key={label} style={[styles.block, { width }, position > 0 && styles.separated]}>
              <CustomFontTextView style={[styles.value, label === 'Invoices.totalAmount' && styles.amount]}>
                {value || '-'}
              </CustomFontTextView>
              <CustomFontTextView style={styles.label}>{translate(label)}</CustomFontTextView>
            </View>
          ))}
        </View>
        <Button
          isLight
          disabled={!invoiceUrl}
          onPress={() =>
            navigateUsingHook(navigation, WEBVIEW, { url: invoiceUrl, title: translate('Headers.invoices') })
          }
        >
          {translate('Invoices.viewInvoice')}
        </Button>
      </View>
    </Card>
  );
}

/**
 * The row "car" is used twice: for the picture beside the text, and within the text for the name
 * beside the chip. In both, "rest" takes the width that is left. The chip needs its hidden
 * overflow, as iPhones do not round a text's background without it. The picture's size and radius
 * are repeated in InvoicesShimmer and have to change together with it.
 */
const styles = StyleSheet.create({
  content: {
    gap: MetricsSizes.xxregular,
    paddingHorizontal: MetricsSizes.large,
    paddingVertical: MetricsSizes.medium,
  },
  car: { flexDirection: 'row', alignItems: 'flex-start', gap: MetricsSizes.regular },
  picture: {
    width: 110,
    height: 110,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: Colors.lightishGrey,
  },
  rest: { flex: 1 },
  name: { fontFamily: FontFamily.semiBold, fontSize: FontSize.large, lineHeight: 24 },
  chip: {
    paddingHorizontal: MetricsSizes.medium,
    borderRadius: 4,
    overflow: 'hidden',
    fontFamily: FontFamily.semiBold,
    fontSize: FontSize.small,
    lineHeight: 24,
    color: Colors.greenColor,
    backgroundColor: Colors.lightGreen,
  },
  blocks: { ...dividerStyle, flexDirection: 'row', paddingTop: MetricsSizes.xxregular },
  block: { alignItems: 'center', gap: MetricsSizes.tiny },
  separated: { borderLeftWidth: 1, borderColor: Colors.verticalDividerColor },
  value: { fontFamily: FontFamily.semiBold, fontSize: 13, textAlign: 'center' },
  amount: { color: Colors.greenColor },
  label: { fontSize: FontSize.small, color: Colors.subtitleColor, textAlign: 'center' },
});
