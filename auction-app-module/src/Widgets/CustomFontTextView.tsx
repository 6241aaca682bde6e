import { Pressable, type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { Colors } from '../Theme/Colors';
import { FontFamily, FontSize } from '../Theme/sizes';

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
  idle: { opacity: 0.5 },
});

interface ClickableTextProps {
  text: string;
  style?: StyleProp<TextStyle>;
  /** Without it the text stands there in grey. */
  onPress?: () => void;
  testID?: string;
}

export function ClickableText({ text, style, onPress, testID }: ClickableTextProps) {
  return (
    <Pressable role="button" hitSlop={14} testID={testID} disabled={!onPress} onPress={() => onPress?.()}>
      <CustomFontTextView style={[style, !onPress && styles.idle]}>{text}</CustomFontTextView>
    </Pressable>
  );
}
