import { leftToRight } from '@sellvane/platform/mirror/directed';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../../Theme/sizes';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';

interface PhoneViewProps {
  label: string;
  value: string | undefined;
  /** What can be done with the value, at the end of its line. */
  children?: ReactNode;
}

/** One labelled detail of a person. */
export function PhoneView({ label, value, children }: PhoneViewProps) {
  return (
    <View style={styles.detail}>
      <CustomFontTextView style={styles.label}>{label}</CustomFontTextView>
      <View style={styles.line}>
        <CustomFontTextView selectable style={[styles.value, leftToRight]}>
          {value}
        </CustomFontTextView>
        {value ? children : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  detail: { paddingTop: MetricsSizes.large, borderBottomWidth: 1, borderColor: Colors.dividerColor },
  label: { fontSize: FontSize.small, color: Colors.subtitleColor },
  line: {
    minHeight: 40,
    paddingVertical: MetricsSizes.small,
    flexDirection: 'row',
    alignItems: 'center',
  },
  // Without a least width, browsers break a long address too.
  value: { flex: 1, minWidth: 0, fontFamily: FontFamily.semiBold },
});
