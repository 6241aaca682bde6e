import { StyleSheet, View } from 'react-native';
import { Colors } from '../Theme/Colors';
import { FontFamily } from '../Theme/FontFamily';
import { FontSize } from '../Theme/FontSize';
import { MetricsSizes } from '../Theme/MetricsSizes';
import { CustomFontTextView } from '../Widgets/CustomFontTextView';
import { SheetTitle } from './SheetTitle';

export function SheetQuestion({ title, message }: { title: string; message?: string }) {
  return (
    <View style={styles.block}>
      <SheetTitle style={styles.title}>{title}</SheetTitle>
      {message ? <CustomFontTextView style={styles.message}>{message}</CustomFontTextView> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: MetricsSizes.medium, marginTop: MetricsSizes.regular },
  title: { fontFamily: FontFamily.semiBold, fontSize: FontSize.headerFontSize, textAlign: 'center' },
  message: { color: Colors.subtitleColor, textAlign: 'center' },
});
