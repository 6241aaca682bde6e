import { useSyncExternalStore } from 'react';
import { Dimensions, useWindowDimensions } from 'react-native';

/** From light (low steps) to dark (high steps). */
export const colors = {
  primary: {
    50: '#FEF4F4',
    100: '#FAD5D5',
    200: '#F5AAAA',
    300: '#F08080',
    400: '#EA5656',
    500: '#E52B2B',
    600: '#E00000',
    700: '#BA0000',
    800: '#950000',
    900: '#700000',
    1000: '#4A0000',
  },
  grey: {
    50: '#F7F7F8',
    100: '#E0E1E3',
    200: '#C2C4C7',
    300: '#A3A6AA',
    400: '#84888E',
    500: '#666B72',
    600: '#464C55',
    700: '#3A3F47',
    800: '#2E3238',
    900: '#23262A',
    1000: '#17191C',
  },
  blue: {
    20: '#E0F2FE',
    50: '#F5F9FE',
    100: '#D8E7FC',
    200: '#B0D0F9',
    300: '#89B8F6',
    400: '#62A0F2',
    500: '#3A88EF',
    600: '#1270EC',
    700: '#0F5DC4',
    800: '#0C4A9D',
    900: '#093875',
    1000: '#06254E',
  },
  // Unlike the brand's red, which marks the field in focus.
  error: {
    50: '#FFF1EC',
    100: '#FFDCD0',
    200: '#FFB9A1',
    300: '#FF9573',
    400: '#FF7044',
    500: '#F2541F',
    600: '#E24A14',
    700: '#D14010',
    800: '#A8330D',
    900: '#7E260A',
  },
  teal: {
    50: '#F0FDFA',
    100: '#CCFBF1',
    200: '#99F6E4',
    300: '#5EEAD4',
    400: '#2DD4BF',
    500: '#14B8A6',
    600: '#0D9488',
    700: '#0F766E',
    800: '#115E59',
    900: '#134E4A',
  },
  bluegrey: {
    50: '#F8FAFC',
    100: '#F1F5F9',
    200: '#E2E8F0',
    300: '#CBD5E1',
    400: '#94A3B8',
    500: '#64748B',
    600: '#475569',
    700: '#334155',
    800: '#1E293B',
    900: '#0F172A',
  },
  pink: {
    50: '#FFF6F8',
    100: '#FFDDE3',
    200: '#FFBCC7',
    300: '#FF9AAB',
    400: '#E00000',
    500: '#FF5774',
    600: '#FF3457',
    700: '#D42B48',
    800: '#A9233A',
    900: '#7F1A2B',
    1000: '#55111D',
  },
  yellow: {
    50: '#FFFCF4',
    100: '#FFF2D5',
    200: '#FFE5AB',
    300: '#FFD981',
    400: '#FFCC57',
    500: '#FFBF2D',
    600: '#FFB202',
    700: '#D49402',
    800: '#A97601',
    900: '#7F5901',
    1000: '#553B01',
  },
  orange: {
    50: '#FFF7ED',
    100: '#FFEDD5',
    200: '#FED7AA',
    300: '#FDBA74',
    400: '#FB923C',
    500: '#F97316',
    600: '#EA580C',
    700: '#C2410C',
    800: '#9A3412',
    900: '#7C2D12',
  },
  green: {
    50: '#F5FBF5',
    100: '#D9F1D9',
    200: '#B4E4B2',
    300: '#8ED68C',
    400: '#69C966',
    500: '#43BB3F',
    600: '#1DAD18',
    700: '#189014',
    800: '#137310',
    900: '#0E560C',
    1000: '#093908',
  },
  singletons: {
    50: '#FFFFFF',
    100: '#F8FBFE',
    200: '#F2F7FE',
    black: '#020203',
    transparentWhite: 'rgba(255, 255, 255, 0.9)',
    transparentGrey: 'rgba(0, 0, 0, 0.08)',
    transparentBlack: 'rgba(0, 0, 0, 0.7)',
    customActionSheetOverlay: 'rgba(0, 0, 0, 0.4)',
  },
  bg: { 50: '#FFFFFF', 100: '#F7F7F8', 200: '#FAFAFA' },
  fonts: {
    0: '#F7F7F8',
    5: '#E5E5E5',
    10: '#CBCCCC',
    20: '#B1B2B2',
    30: '#979899',
    40: '#7D7E7F',
    50: '#626465',
    60: '#515354',
    70: '#414243',
    80: '#313232',
    90: '#17191C',
    100: '#666B72',
    110: '#454A50',
    200: '#EDEDED',
    300: '#C2C4C7',
    400: '#202833',
    500: '#2E3238',
  },
} as const;

/** Window width from which screens use their large layout. */
export const LARGE_BREAKPOINT = 1280;

/** Widths asked of the picture server, in its "imwidth" parameter. */
export const URL_IMAGE_WIDTH = { APP: '96', WEB: '148' } as const;

/** Size of the window, and whether it is wide enough for the large layout. Follows every change of the window. */
export function useWindowSizes() {
  const { width, height } = useWindowDimensions();
  return { width, height, isLarge: width >= LARGE_BREAKPOINT };
}

const isLargeNow = () => Dimensions.get('window').width >= LARGE_BREAKPOINT;
const followWindow = (onChange: () => void) => {
  const subscription = Dimensions.addEventListener('change', onChange);
  return () => subscription.remove();
};

/** Draws its component again only when the window crosses the breakpoint. */
export function useIsLargeLayout() {
  return useSyncExternalStore(followWindow, isLargeNow, isLargeNow);
}

const isWideNow = () => Dimensions.get('window').width >= 768;

/** Wider than a phone in one hand: a button follows what it belongs to, and need not wait under the thumb. */
export function useIsWideWindow() {
  return useSyncExternalStore(followWindow, isWideNow, isWideNow);
}

function isLowNow() {
  const { width, height } = Dimensions.get('window');
  return width > height && height < 480;
}

/** A phone on its side: what stands one above the other elsewhere only has room side by side. */
export function useIsLowWindow() {
  return useSyncExternalStore(followWindow, isLowNow, isLowNow);
}
