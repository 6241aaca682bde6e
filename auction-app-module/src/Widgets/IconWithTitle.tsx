import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Colors } from '../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { CustomFontTextView } from './CustomFontTextView';
import { Icon } from './Icon';

interface IconWithTitleProps {
  icon: ImageSourcePropType;
  text: string;
  offerDetail?: boolean;
  viewStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  imgStyle?: StyleProp<ImageStyle>;
}

/** One fact of a car. It takes about half a row, and more where the other one leaves room. */
export function IconWithTitle({
  icon,
  text,
  offerDetail,
  viewStyle,
  textStyle,
  imgStyle,
}: IconWithTitleProps) {
  return (
    <View style={[styles.cell, viewStyle]}>
      <Icon img={icon} style={imgStyle} />
      <CustomFontTextView
        numberOfLines={offerDetail ? 2 : 1}
        style={[styles.text, offerDetail && styles.large, textStyle]}
      >
        {text}
      </CustomFontTextView>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: {
    minWidth: '45%',
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: MetricsSizes.small,
  },
  text: {
    flexShrink: 1,
    color: Colors.iconLightGreyText,
    fontFamily: FontFamily.semiBold,
    fontSize: FontSize.extraSmall,
  },
  large: { fontSize: FontSize.small },
});
