import { Appearance } from 'react-native';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { getColorModePreference, setColorModePreference } from '#/core/storage';

export type ColorMode = 'light' | 'dark';

const colorMode = {
  async get(): Promise<ColorMode> {
    const stored = await getColorModePreference().catch(() => undefined);
    return stored === 'dark' ? 'dark' : 'light';
  },
  /** Without a mode, the one that the device uses now is stored. */
  async set(mode?: ColorMode) {
    const device = Appearance.getColorScheme() === 'dark' ? 'dark' : 'light';
    await setColorModePreference(mode ?? device).catch(reportAs(ExceptionContexts.SET_COLOR_MODE_EXCEPTION));
  },
};

/** Reads and stores the colour mode of the theme. */
export const useCustomColorMode = () => colorMode;
