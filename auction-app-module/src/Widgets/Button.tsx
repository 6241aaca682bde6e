import type { ReactNode } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { LightenHex } from '../Helpers/colors';
import { Colors } from '../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { CustomFontTextView } from './CustomFontTextView';
import { Icon } from './Icon';
import { Loader } from './Loader';

interface ButtonProps {
  children: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  /** Shows a spinner in place of the label. It blocks no tap. */
  loading?: boolean;
  /** Red on a pale ground, for the lesser of two actions. */
  isLight?: boolean;
  backgroundColor?: string;
  textColor?: string;
  loaderColor?: string;
  /** A second line under the label. */
  bottomText?: string;
  img?: ImageSourcePropType;
  imgStyle?: StyleProp<ImageStyle>;
  /** Changes neither colour, font nor size of the label. */
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const { primary, white } = Colors;
const pale = LightenHex(primary, 20);

export function Button({
  children,
  onPress,
  disabled,
  loading,
  isLight,
  backgroundColor = isLight ? pale : primary,
  textColor = isLight ? primary : white,
  loaderColor,
  bottomText,
  img,
  imgStyle,
  textStyle,
  style,
  testID,
}: ButtonProps) {
  return (
    <Pressable
      role="button"
      aria-busy={loading}
      aria-label={loading && typeof children === 'string' ? children : undefined}
      testID={testID}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={[styles.body, { backgroundColor }, style, disabled && styles.disabled]}
    >
      <Icon img={img} size={16} tintColor={Colors.secondary} style={imgStyle} />
      {loading ? (
        <Loader
          loading
          color={loaderColor ?? (disabled ? Colors.lightdarkGrey : white)}
          style={styles.loader}
        />
      ) : (
        <View style={styles.lines}>
          <CustomFontTextView
            numberOfLines={1}
            style={[
              styles.centred,
              textStyle,
              disabled ? styles.disabledLabel : [styles.label, { color: textColor }],
            ]}
          >
            {children}
          </CustomFontTextView>
          {bottomText ? (
            <CustomFontTextView numberOfLines={1} style={[styles.centred, styles.bottomText]}>
              {bottomText}
            </CustomFontTextView>
          ) : null}
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  body: {
    height: MetricsSizes.buttonHeight,
    borderRadius: 5,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { backgroundColor: LightenHex(Colors.lightGreyToggle, 80) },
  loader: { margin: 0 },
  lines: { flexShrink: 1, paddingHorizontal: MetricsSizes.medium },
  centred: { textAlign: 'center' },
  label: { fontFamily: FontFamily.semiBold, fontSize: FontSize.large },
  disabledLabel: { color: white, fontFamily: FontFamily.regular, fontSize: FontSize.regular },
  bottomText: { color: white, fontSize: FontSize.small, lineHeight: 15 },
});
