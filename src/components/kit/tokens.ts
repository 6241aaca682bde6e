/*
 * Holds the kit's design tokens as constant tables that are built once, on import. Colours come
 * from the app's palette, two local grey ramps and literals; scale() flattens each numbered ramp
 * into names such as grey500. The order inside colors matters, because a later key replaces an
 * earlier one: trueGray100 has to stay below the spread that also supplies it. The name types at
 * the end are derived from the tables, so a new entry extends them by itself.
 */
import { colors as palette } from '#/core/palette';

type Steps = { readonly [step: number]: string };
/**
 * Keeps the generated names known to the type checker: for the name 'grey' and a table with step
 * 50, the result has a key grey50. Only numeric keys are taken up.
 */
type Scale<Name extends string, Table extends Steps> = {
  [Step in keyof Table & number as `${Name}${Step}`]: string;
};

/**
 * Joins the name to each step, so scale('bg', { 50: x }) gives { bg50: x }. Object.fromEntries
 * loses the exact keys, hence the cast. A word used as a key would be copied at run time but be
 * missing from the type.
 */
function scale<Name extends string, Table extends Steps>(name: Name, steps: Table) {
  return Object.fromEntries(Object.entries(steps).map(([step, color]) => [name + step, color])) as Scale<
    Name,
    Table
  >;
}

/**
 * Runs from white to near black and feeds both textLight and textDark, so a changed step moves
 * both.
 */
const text = {
  0: '#FFFFFF',
  50: '#F7F7F8',
  100: '#E0E1E3',
  200: '#C2C4C7',
  300: '#A3A6AA',
  400: '#84888E',
  500: '#666B72',
  600: '#464C55',
  700: '#3A3F47',
  800: '#2E3238',
  900: '#17191C',
  950: '#0B0C0E',
} as const;

/**
 * Feeds backgrounds, borders and the light scale. The greys that text has at 100 to 600 sit one
 * step higher here: #C2C4C7 is text 200 but surface 300.
 */
const surface = {
  0: '#FFFFFF',
  50: '#F7F7F8',
  100: '#EDEEF0',
  200: '#E0E1E3',
  300: '#C2C4C7',
  400: '#A3A6AA',
  500: '#84888E',
  600: '#666B72',
  700: '#464C55',
  800: '#2E3238',
  900: '#23262A',
  950: '#17191C',
} as const;

/** Colours by bare name; style properties write them with a leading "$". */
export const colors = {
  ...scale('primary', palette.primary),
  ...scale('grey', palette.grey),
  ...scale('blue', palette.blue),
  ...scale('teal', palette.teal),
  ...scale('bluegrey', palette.bluegrey),
  ...scale('pink', palette.pink),
  ...scale('yellow', palette.yellow),
  ...scale('orange', palette.orange),
  ...scale('green', palette.green),
  singletons50: palette.singletons[50],
  singletons100: palette.singletons[100],
  singletons200: palette.singletons[200],
  singletonsBlack: palette.singletons.black,
  singletonsTransparentWhite: palette.singletons.transparentWhite,
  singletonsTransparentBlack: palette.singletons.transparentBlack,
  singletonsCustomActionSheetOverlay: palette.singletons.customActionSheetOverlay,
  ...scale('bg', palette.bg),

  white: '#FFFFFF',
  black: '#000000',
  transparent: 'transparent',
  ...scale('textLight', text),
  ...scale('textDark', text),
  ...scale('backgroundLight', surface),
  ...scale('backgroundDark', surface),
  ...scale('borderLight', surface),
  ...scale('borderDark', surface),
  ...scale('error', palette.error),
  ...scale('warning', palette.orange),
  ...scale('success', palette.green),
  ...scale('info', palette.blue),
  ...scale('secondary', palette.grey),
  backgroundLightError: '#FDE9E9',
  backgroundLightWarning: '#FFF1DF',
  backgroundLightSuccess: '#E7F6E7',
  backgroundLightInfo: '#E6F0FD',
  backgroundLightMuted: '#EDEEF0',
  backgroundDarkError: palette.primary[1000],
  backgroundDarkWarning: palette.orange[900],
  backgroundDarkSuccess: palette.green[1000],
  backgroundDarkInfo: palette.blue[1000],
  backgroundDarkMuted: palette.grey[900],
  ...scale('red', palette.primary),
  ...scale('trueGray', palette.grey),
  // Fills panels. The palette's own step is for lines.
  trueGray100: '#F4F4F5',
  ...scale('coolGray', palette.grey),
  ...scale('blueGray', palette.bluegrey),
  ...scale('warmGray', palette.grey),
  ...scale('light', surface),
} as const;

/** Steps of four pixels. */
export const space = {
  '0': 0,
  px: 1,
  '0.5': 2,
  '1': 4,
  '1.5': 6,
  '2': 8,
  '2.5': 10,
  '3': 12,
  '3.5': 14,
  '4': 16,
  '4.5': 18,
  '5': 20,
  '6': 24,
  '7': 28,
  '8': 32,
  '9': 36,
  '10': 40,
  '11': 44,
  '12': 48,
  '16': 64,
  '20': 80,
  '24': 96,
  '32': 128,
  '64': 256,
  full: '100%',
} as const;

/** Widths of borders count in pixels: a rule of "$1" is a hairline, not a step of space. */
export const borderWidths = { '0': 0, px: 1, '1': 1, '2': 2, '3': 3, '4': 4, '8': 8 } as const;

/**
 * The radius of full exceeds half the side of ordinary views, so their ends become round whatever
 * their size.
 */
export const radii = {
  none: 0,
  xs: 2,
  sm: 4,
  md: 8,
  lg: 12,
  xl: 16,
  '2xl': 20,
  '3xl': 24,
  full: 9999,
} as const;

export const fontSizes = {
  '2xs': 10,
  xs: 12,
  sm: 14,
  md: 16,
  lg: 18,
  xl: 20,
  '2xl': 24,
  '3xl': 30,
  '4xl': 36,
  '5xl': 48,
  '6xl': 60,
} as const;

/**
 * Heights are absolute, not factors of the font size. Larger text is set tighter: md puts 16 on
 * 24, a ratio of 1.5, while 6xl puts 60 on 66, a ratio of 1.1. The names match those of fontSizes,
 * except that 7xl exists only here.
 */
export const lineHeights = {
  '2xs': 14,
  xs: 18,
  sm: 21,
  md: 24,
  lg: 27,
  xl: 30,
  '2xl': 32,
  '3xl': 38,
  '4xl': 46,
  '5xl': 58,
  '6xl': 66,
  '7xl': 76,
} as const;

/**
 * Strings, a form that React Native's fontWeight accepts.
 */
export const fontWeights = {
  normal: '400',
  medium: '500',
  semibold: '600',
  bold: '700',
  extrabold: '800',
} as const;

/** Faces that the app loads, by font token. */
export const fonts = {
  body: 'InterRegular',
  medium: 'InterMedium',
  heading: 'InterSemiBold',
  mono: 'InterRegular',
  signature: 'Meddon',
} as const;

/**
 * Negative spacing draws letters together; md leaves the font's own spacing.
 */
export const letterSpacings = { sm: -0.2, md: 0 } as const;

/** Window widths from which the scopes of that name hold. */
export const breakpoints = { base: 0, xs: 400, sm: 480, md: 768, lg: 992 } as const;

/** Presets by number: 1, 2 and 5 are drawn harder the higher they are, 3 and 7 are soft and wide. */
export const shadows = {
  none: 'none',
  '0': 'none',
  '1': '0px 1px 2px rgba(23, 25, 28, 0.12)',
  '2': '0px 2px 6px rgba(23, 25, 28, 0.14)',
  '3': '0px 6px 20px rgba(23, 25, 28, 0.12)',
  '5': '0px 4px 12px rgba(23, 25, 28, 0.2)',
  '7': '0px 12px 32px rgba(23, 25, 28, 0.16)',
} as const;

/** Colours of drawn gradients, from the top-left to the bottom-right corner. */
export const gradients = {
  premium: [palette.yellow[700], palette.yellow[800]],
  featured: [palette.blue[500], palette.blue[700]],
} as const;

export type ColorName = keyof typeof colors;
/**
 * These names are steps, not pixel counts: '4' stands for 16.
 */
export type SpaceName = keyof typeof space;
