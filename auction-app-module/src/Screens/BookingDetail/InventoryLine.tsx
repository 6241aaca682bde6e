/*
 * Lays out one line of a card: an icon, a text with an optional caption over it, and whatever the
 * caller adds at the end. The text column takes the spare width, which pushes that addition to the
 * far edge.
 */
import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { MetricsSizes } from '../../Theme/sizes';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { Icon } from '../../Widgets/Icon';
import { dividerStyle } from '../../Widgets/styles';
import { detailStyles } from './DetailCard';

interface InventoryLineProps {
  icon: ImageSourcePropType;
  caption?: string;
  text: string;
  /** Sets it apart from the line above. */
  isSeparated?: boolean;
  /**
   * Drawn after the text, as with the button that copies a point.
   */
  children?: ReactNode;
}

export function InventoryLine({ icon, caption, text, isSeparated, children }: InventoryLineProps) {
  return (
    <View style={[detailStyles.row, isSeparated && styles.separated]}>
      <Icon img={icon} size={22} />
      <View style={detailStyles.rest}>
        {caption ? <CustomFontTextView style={detailStyles.caption}>{caption}</CustomFontTextView> : null}
        <CustomFontTextView>{text}</CustomFontTextView>
      </View>
      {children}
    </View>
  );
}

/**
 * The padding follows the spread so that it wins over one in dividerStyle, and it keeps the text
 * off the divider.
 */
const styles = StyleSheet.create({
  separated: { ...dividerStyle, paddingTop: MetricsSizes.xxregular },
});
