import { Pressable, type StyleProp, type TextStyle } from 'react-native';
import { CustomFontTextView } from './CustomFontTextView';

interface ClickableTextProps {
  text: string;
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
  testID?: string;
}

export function ClickableText({ text, style, onPress, testID }: ClickableTextProps) {
  return (
    <Pressable role="button" hitSlop={14} testID={testID} onPress={() => onPress?.()}>
      <CustomFontTextView style={style}>{text}</CustomFontTextView>
    </Pressable>
  );
}
