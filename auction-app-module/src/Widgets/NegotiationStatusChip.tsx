import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { ACCEPTED_SLUG, PENDING_SLUG, REJECTED_SLUG } from '../Constants/Constants';
import { Colors } from '../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { type TextKey, translate } from '../Translations/translate';
import { CustomFontTextView } from './CustomFontTextView';

type Look = [label: TextKey, color: string, backgroundColor: string];

const LOOKS = new Map<string | undefined, Look>([
  [ACCEPTED_SLUG, ['Accepted', Colors.greenColor, Colors.lightGreen]],
  [REJECTED_SLUG, ['Rejected', Colors.redColor, Colors.lightRed]],
  [PENDING_SLUG, ['HomeScreen.Pending', Colors.belowFiftyProgressBarColor, Colors.lightYellow]],
]);
const TIMED_OUT: Look = ['OfferDetail.timeOut', Colors.redColor, Colors.lightRed];

/** Where a negotiation stands. Whatever else has ended it counts as a time-out. */
export function NegotiationStatusChip({
  status,
  style,
}: {
  status: string | undefined;
  style?: StyleProp<TextStyle>;
}) {
  const [label, color, backgroundColor] = LOOKS.get(status) ?? TIMED_OUT;
  return (
    <CustomFontTextView testID="negotiation-status" style={[styles.chip, { color, backgroundColor }, style]}>
      {translate(label).trim()}
    </CustomFontTextView>
  );
}

const styles = StyleSheet.create({
  chip: {
    paddingHorizontal: MetricsSizes.regular,
    borderRadius: 4,
    overflow: 'hidden',
    fontFamily: FontFamily.semiBold,
    fontSize: FontSize.small,
    lineHeight: 24,
  },
});
