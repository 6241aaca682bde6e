/*
 * Styles a link and its text, including the keyboard focus outline on the web.
 */
import { styleRecord } from '../record';

/**
 * The text is underlined at rest and loses the line under the pointer. The outline starts at zero
 * width, and keyboard focus sets it to 2.
 */
export const Link = styleRecord({
  _text: {
    ':hover': { color: '$info600', textDecorationLine: 'none' },
    ':active': { color: '$info700' },
    ':disabled': { opacity: 0.4 },
  },
  _web: {
    outlineWidth: 0,
    ':disabled': { cursor: 'not-allowed' },
    ':focusVisible': { outlineWidth: 2, outlineColor: '$primary700', outlineStyle: 'solid' },
  },
  _dark: {
    _text: { ':hover': { color: '$info400' }, ':active': { color: '$info300' } },
    _web: { ':focusVisible': { outlineColor: '$primary400' } },
  },
});

export const LinkText = styleRecord({
  textDecorationLine: 'underline',
  color: '$info700',
  _dark: { color: '$info300' },
});
