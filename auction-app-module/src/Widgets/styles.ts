/*
 * Style fragments that widgets share: a divider line, a shadow, and a half turn for arrows that
 * exists only when the layout is mirrored.
 */
import { isRTL } from '@sellvane/platform/mirror';
import { StyleSheet } from 'react-native';
import { Colors } from '../Theme/Colors';
import { MetricsSizes } from '../Theme/sizes';

/**
 * Has no margins, so that other styles can spread it and add their own.
 */
export const dividerStyle = { borderTopWidth: 1, borderColor: Colors.dividerColor };

export const common_styles = StyleSheet.create({
  dividerStyle: { ...dividerStyle, marginHorizontal: MetricsSizes.large },
  shadowStyle: { boxShadow: `2px 2px 5px ${Colors.grayColor}`, marginBottom: MetricsSizes.small },
});

/** Turns an arrow round in Arabic. */
export const mirrored = isRTL ? { transform: [{ rotate: '180deg' }] } : undefined;
