import { iconPart } from './glyph';
import * as records from './records';

/** Takes its colour from the kit component around it: a close button, a toast. Screens draw their glyphs with `#/components/Icon`. */
export const Icon = iconPart(records.Icon, { part: '_icon' });
