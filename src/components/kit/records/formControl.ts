/*
 * Styles a form field's label, helper and error lines. The control's one size is spread to these
 * texts through nested part styles.
 */
import { type StyleEntries, styleRecord, type TextSize } from '../record';
import { labelRow } from './shared';

/** Helper and error texts stand a step below the label. */
function texts(label: TextSize, hint: TextSize): StyleEntries {
  // The mark beside the label follows the label's size, and helper and error share the other: `lg`
  // gives the first two `lg` and the last two `md`.
  return {
    _labelText: { props: { size: label } },
    _labelAstrick: { props: { size: label } },
    _helperText: { props: { size: hint } },
    _errorText: { props: { size: hint } },
  };
}

export const FormControl = styleRecord({
  flexDirection: 'column',
  variants: { size: { sm: texts('sm', 'xs'), md: texts('md', 'sm'), lg: texts('lg', 'md') } },
  defaultProps: { size: 'md' },
});

export const FormControlLabel = styleRecord({ ...labelRow, mb: '$1' });

export const FormControlLabelText = styleRecord({
  fontWeight: '$medium',
  color: '$textLight900',
  _dark: { color: '$textDark50' },
});

export const FormControlHelper = styleRecord({ ...labelRow, mt: '$1' });

/**
 * Its own `xs` equals what a small control hands down; a medium control, the default, asks for
 * `sm` instead.
 */
export const FormControlHelperText = styleRecord({
  color: '$textLight500',
  props: { size: 'xs' },
  _dark: { color: '$textDark400' },
});

export const FormControlError = styleRecord({ ...labelRow, mt: '$1', gap: '$1' });

export const FormControlErrorIcon = styleRecord({
  color: '$error700',
  props: { size: 'sm' },
  _dark: { color: '$error400' },
});

export const FormControlErrorText = styleRecord({ color: '$error700', _dark: { color: '$error400' } });
