/*
 * Gives pressable areas an outline for keyboard focus on the web, lighter when dark.
 */
import { styleRecord } from '../record';

export const Pressable = styleRecord({
  _web: { ':focusVisible': { outlineWidth: 2, outlineColor: '$primary700', outlineStyle: 'solid' } },
  _dark: { _web: { ':focusVisible': { outlineColor: '$primary300' } } },
});
