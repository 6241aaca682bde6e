import { isDrawnByBrowser } from '@sellvane/platform/device';
import { typedFromStart } from '@sellvane/platform/mirror/directed';
import { TextInput } from '@sellvane/platform/typing/TextInput';
import { StyleSheet, type TextInputProps } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize } from '../../Theme/sizes';

/** Typed text, set like every other text of the auctions. */
export function TextEntry({ style, ...input }: TextInputProps) {
  return (
    <TextInput
      allowFontScaling={false}
      // Names, addresses and cars: no dictionary knows them.
      autoCorrect={false}
      placeholderTextColor={Colors.lightGray}
      {...input}
      style={[styles.entry, style]}
    />
  );
}

const styles = StyleSheet.create({
  entry: {
    minWidth: 0,
    padding: 0,
    color: Colors.black,
    fontFamily: FontFamily.regular,
    fontSize: FontSize.regular,
    ...typedFromStart,
    // In a browser the box around it shows the focus.
    ...(isDrawnByBrowser && { outlineStyle: 'solid', outlineWidth: 0 }),
  },
});
