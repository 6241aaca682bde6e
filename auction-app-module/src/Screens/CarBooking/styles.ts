import { StyleSheet } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../../Theme/sizes';

/** What the steps have in common. */
export const shared = StyleSheet.create({
  card: {
    padding: MetricsSizes.large,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors.dividerColor,
    backgroundColor: Colors.white,
  },
  dashed: { borderStyle: 'dashed', borderColor: Colors.borderGray },
  attachment: { flexGrow: 1, minHeight: 160, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: MetricsSizes.regular },
  fill: { flex: 1 },
  strong: { fontFamily: FontFamily.semiBold },
  note: { fontSize: FontSize.small, color: Colors.subtitleColor },
});
