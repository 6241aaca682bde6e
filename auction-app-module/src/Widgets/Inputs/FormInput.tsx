import { capitalizeWords } from '@sellvane/platform/capitalizeWords';
import { type Ref, useState } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { IC_CROSS } from '../../Assets/Images';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { CustomFontTextView } from '../CustomFontTextView';
import { ClickableIcon } from '../Icon';
import { FieldError, IconDisc } from './FieldTitle';
import { TextEntry } from './TextEntry';

interface FormInputProps extends Omit<TextInputProps, 'style' | 'onFocus' | 'onBlur'> {
  ref?: Ref<TextInput>;
  title?: string;
  img?: ImageSourcePropType;
  imgStyle?: StyleProp<ImageStyle>;
  error?: string;
  /** A cross that empties the field. */
  showActionButton?: boolean;
  /** The box around the input and the cross. */
  boxInputStyle?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
  hideSeprator?: boolean;
  seperatorBackgroundColor?: string;
}

/** A labelled text field. It has no margins at its sides. */
export function FormInput({
  title,
  img,
  imgStyle,
  error,
  showActionButton,
  boxInputStyle,
  textInputStyle,
  hideSeprator,
  seperatorBackgroundColor = Colors.grayColor,
  editable = true,
  ...input
}: FormInputProps) {
  const [isFocused, setFocused] = useState(false);
  const lineColor = error
    ? Colors.appRed
    : isFocused && editable
      ? Colors.darkGrey
      : seperatorBackgroundColor;

  return (
    <View style={styles.field}>
      <View style={styles.line}>
        <IconDisc img={img} size={15} style={imgStyle} />
        <View style={styles.column}>
          {title ? <CustomFontTextView>{capitalizeWords(title)}</CustomFontTextView> : null}
          <View style={[styles.box, boxInputStyle]}>
            <TextEntry
              aria-label={title ?? input.placeholder}
              readOnly={!editable}
              {...(input.multiline && { returnKeyType: 'done', submitBehavior: 'blurAndSubmit' })}
              {...input}
              onFocus={() => setFocused(true)}
              onBlur={() => setFocused(false)}
              style={[styles.input, !editable && styles.readOnly, textInputStyle]}
            />
            {showActionButton && (
              <ClickableIcon
                testID={input.testID && `${input.testID}-clear`}
                img={IC_CROSS}
                size={12}
                label={translate('Common.clear')}
                onPress={() => input.onChangeText?.('')}
              />
            )}
          </View>
        </View>
      </View>
      {!hideSeprator && <View style={[styles.separator, { backgroundColor: lineColor }]} />}
      <FieldError text={error} isIndented={img !== undefined} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { paddingTop: MetricsSizes.xxregular },
  line: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: MetricsSizes.regular },
  column: { flex: 1 },
  box: { flexDirection: 'row', alignItems: 'center' },
  input: { flex: 1, minHeight: 36, paddingVertical: MetricsSizes.medium, fontSize: 13 },
  readOnly: { color: Colors.subtitleColor },
  separator: { height: 1 },
});
