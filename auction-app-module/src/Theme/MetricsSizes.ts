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
