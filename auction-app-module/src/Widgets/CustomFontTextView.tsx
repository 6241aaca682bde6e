import { StyleSheet, Text, type TextProps } from 'react-native';
import { Colors } from '../Theme/Colors';
import { FontFamily } from '../Theme/FontFamily';
import { FontSize } from '../Theme/FontSize';

/** Every text of the auctions. */
export function CustomFontTextView({ style, numberOfLines, ...text }: TextProps) {
  return (
    <Text
      allowFontScaling={false}
      textBreakStrategy="highQuality"
      {...text}
      numberOfLines={numberOfLines || undefined}
      style={[styles.text, style]}
    />
  );
}

const styles = StyleSheet.create({
  // "left" is the start of the layout: without it iOS aligns Arabic by the phone's own language.
  text: {
    color: Colors.black,
    fontSize: FontSize.regular,
    fontFamily: FontFamily.regular,
    textAlign: 'left',
  },
});
