import { Spoken } from '@sellvane/platform/Spoken';
import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { IC_RIGHT_ARROW } from '../../Assets/Images';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../../Theme/sizes';
import { CustomFontTextView } from '../CustomFontTextView';
import { Icon, type IconProps } from '../Icon';
import { mirrored } from '../styles';

interface FieldTitleProps {
  img?: ImageSourcePropType;
  imgSize?: number;
  tintColor?: string;
  title?: ReactNode;
  /** What is chosen. It stands under the title, which is smaller then. */
  value?: string;
  isDimmed?: boolean;
  /** For a field that opens a list. */
  hasArrow?: boolean;
}

/** The line that a field begins with. */
export function FieldTitle({
  img,
  imgSize,
  tintColor,
  title,
  value,
  isDimmed = Boolean(value),
  hasArrow,
}: FieldTitleProps) {
  return (
    <View style={styles.line}>
      <IconDisc img={img} size={imgSize} tintColor={tintColor} />
      <View style={styles.texts}>
        <CustomFontTextView style={[isDimmed && styles.dimmed, isDimmed && Boolean(value) && styles.small]}>
          {title}
        </CustomFontTextView>
        {value ? <CustomFontTextView style={styles.value}>{value}</CustomFontTextView> : null}
      </View>
      {hasArrow ? <Icon img={IC_RIGHT_ARROW} style={mirrored} /> : null}
    </View>
  );
}

/** Stands under a field, in line with its title. */
export function FieldError({ text, isIndented }: { text: string | undefined; isIndented: boolean }) {
  if (!text) return null;
  return (
    <Spoken text={text} style={isIndented && styles.indented}>
      <CustomFontTextView style={styles.error}>{text}</CustomFontTextView>
    </Spoken>
  );
}

/** The picture before a field's title, on a grey disc. Nothing without a picture. */
export function IconDisc({ diameter = 30, ...icon }: IconProps & { diameter?: number }) {
  if (icon.img === undefined) return null;
  return (
    <View style={[styles.disc, { width: diameter, height: diameter, borderRadius: diameter / 2 }]}>
      <Icon {...icon} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: 30, flexDirection: 'row', alignItems: 'center', gap: MetricsSizes.regular },
  texts: { flex: 1, gap: MetricsSizes.tiny },
  dimmed: { color: Colors.subtitleColor },
  small: { fontSize: FontSize.small },
  value: { fontFamily: FontFamily.semiBold },
  error: { marginTop: MetricsSizes.small, fontSize: FontSize.small, color: Colors.appRed },
  indented: { marginLeft: 40 },
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lightishGrey },
});
