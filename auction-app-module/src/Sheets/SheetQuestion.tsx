import { OverlayContext } from '@sellvane/platform/overlay/Overlay';
import { use } from 'react';
import { StyleSheet, type TextProps, View } from 'react-native';
import { Colors } from '../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { CustomFontTextView } from '../Widgets/CustomFontTextView';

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

/** What a sheet is about. It also names the sheet for screen readers, so each sheet has one with a text. */
export function SheetTitle({ children, style }: Pick<TextProps, 'style' | 'children'>) {
  const { titleId } = use(OverlayContext);
  return (
    <CustomFontTextView nativeID={children ? titleId : undefined} style={style}>
      {children}
    </CustomFontTextView>
  );
}
