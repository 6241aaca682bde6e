import type { ColorToken } from './record';
import { type ColorName, colors } from './tokens';

/** The colour behind a token, for what is drawn outside the kit. */
export const colorToken = (token: ColorToken): string => colors[token.slice(1) as ColorName];
