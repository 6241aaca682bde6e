/*
 * Passes the spinner its colour as a property, with another in dark mode.
 */
import { styleRecord } from '../record';

export const Spinner = styleRecord({
  props: { color: '$primary500' },
  _dark: { props: { color: '$primary400' } },
});
