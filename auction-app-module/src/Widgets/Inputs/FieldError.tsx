import { StyleSheet } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { FontSize, MetricsSizes } from '../../Theme/sizes';
import { CustomFontTextView } from '../CustomFontTextView';

/** Stands under a field, in line with its title. */
export function FieldError({ text, isIndented }: { text: string | undefined; isIndented: boolean }) {
  if (!text) return null;
  return (
    <CustomFontTextView role="alert" style={[styles.error, isIndented && styles.indented]}>
      {text}
    </CustomFontTextView>
  );
}

const styles = StyleSheet.create({
  error: { marginTop: MetricsSizes.small, fontSize: FontSize.small, color: Colors.appRed },
  indented: { marginLeft: 40 },
});
