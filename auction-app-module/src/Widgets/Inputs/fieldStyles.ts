import { StyleSheet } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';

/** Fields keep no distance from the sides: the form around them does. */
export const fieldStyles = StyleSheet.create({
  field: {
    gap: MetricsSizes.xxregular,
    paddingVertical: MetricsSizes.large,
    borderBottomWidth: 1,
    borderColor: Colors.dividerColor,
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
