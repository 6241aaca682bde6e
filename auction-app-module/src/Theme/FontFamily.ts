import { I18nManager } from 'react-native';

/**
 * The host registers every name with the face of the run's direction, Cairo for Arabic and Inter for English,
 * whatever the name says.
 */
export const FontFamily = I18nManager.isRTL
  ? { regular: 'Inter-Regular', semiBold: 'Inter-SemiBold', bold: 'Inter-Bold' }
  : { regular: 'Cairo-Regular', semiBold: 'Cairo-SemiBold', bold: 'Cairo-Bold' };
