import { useState, useSyncExternalStore } from 'react';
import { Dimensions, useWindowDimensions } from 'react-native';

/** Window width from which screens use their large layout. */
export const LARGE_BREAKPOINT = 1280;

/** Size of the window and of the system's text, and whether there is room for the large layout. Follows every change. */
export function useWindowSizes() {
  const { width, height, fontScale } = useWindowDimensions();
  return { width, height, fontScale, isLarge: width >= LARGE_BREAKPOINT };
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

/**
 * For what is drawn by other components in the large layout: it keeps the layout that it opened in, since the other one
 * would begin without anything that was filled in. Once it has closed, it follows the window again.
 */
export function useIsLargeSinceOpening(isOpen = true) {
  const isLarge = useIsLargeLayout();
  const [wasLarge, setWasLarge] = useState(isLarge);
  if (!isOpen && wasLarge !== isLarge) setWasLarge(isLarge);
  return wasLarge;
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
