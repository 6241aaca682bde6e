import { I18nManager } from 'react-native';

export const FontSize = {
  extraSmall: 10,
  small: 12,
  regular: 14,
  large: 16,
  headerFontSize: 18,
  extraLarge: 20,
  extraLargexx: 22,
} as const;

/** Spaces and the heights of controls. */
export const MetricsSizes = {
  tiny: 2,
  small: 5,
  medium: 7,
  regular: 10,
  xxregular: 12,
  large: 15,
  extraLarge: 20,
  buttonHeight: 45,
  inputHeight: 50,
} as const;

/**
 * The host registers every name with the face of the run's direction, Cairo for Arabic and Inter for English,
 * whatever the name says.
 */
export const FontFamily = I18nManager.isRTL
  ? { regular: 'Inter-Regular', semiBold: 'Inter-SemiBold', bold: 'Inter-Bold' }
  : { regular: 'Cairo-Regular', semiBold: 'Cairo-SemiBold', bold: 'Cairo-Bold' };
