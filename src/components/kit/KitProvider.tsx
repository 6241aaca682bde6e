import { isRTL } from '@sellvane/platform/mirror';
import { FingerGuard } from '@sellvane/platform/overlay/fingerGuard';
import { GROUND } from '@sellvane/platform/overlay/layers';
import { Toasts } from '@sellvane/platform/overlay/toasts';
import { createContext, type ReactNode, use } from 'react';
import { Dimensions, useWindowDimensions } from 'react-native';
import type { ColorMode } from './resolveStyle';
import { breakpoints } from './tokens';

// Texts of the web build take their alignment from around them. Left alone, a browser would go by the first letter of each.
if (isRTL && typeof document !== 'undefined') document.documentElement.style.textAlign = 'right';

const widths = Object.values(breakpoints);

/** The widest breakpoint that a window of this width has reached. */
const reached = (width: number) => Math.max(...widths.filter(each => width >= each));

const ColorModeContext = createContext<ColorMode>('light');
/** Changes only when the window crosses a breakpoint. */
export const BreakpointContext = createContext(reached(Dimensions.get('window').width));

export const useColorMode = () => use(ColorModeContext);

export function KitProvider({ colorMode, children }: { colorMode: ColorMode; children: ReactNode }) {
  const { width } = useWindowDimensions();
  return (
    <ColorModeContext value={colorMode}>
      <BreakpointContext value={reached(width)}>
        {children}
        <Toasts layer={GROUND} />
        <FingerGuard layer={GROUND} />
      </BreakpointContext>
    </ColorModeContext>
  );
}
