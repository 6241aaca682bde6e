export const FontSize = {
  extraSmall: 10,
  small: 12,
  regular: 14,
  large: 16,
  headerFontSize: 18,
  extraLarge: 20,
  extraLargexx: 22,
} as const;
