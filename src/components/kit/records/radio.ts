import { styleRecord } from '../record';
import { labelRow } from './shared';

export const Radio = styleRecord({
  ...labelRow,
  variants: {
    size: {
      lg: {
        _text: { props: { size: 'lg' } },
        _icon: { props: { size: 'md' } },
        _indicator: { p: 2, h: '$6', w: '$6' },
      },
      md: {
        _text: { props: { size: 'md' } },
        _icon: { props: { size: 'sm' } },
        _indicator: { p: 1.5, h: '$5', w: '$5' },
      },
      sm: {
        _text: { props: { size: 'sm' } },
        _icon: { props: { size: '2xs' } },
        _indicator: { p: 1, h: '$4', w: '$4' },
      },
    },
  },
  defaultProps: { size: 'md' },
  _web: { cursor: 'pointer', ':disabled': { cursor: 'not-allowed' } },
});

export const RadioGroup = styleRecord({});

export const RadioIndicator = styleRecord({
  justifyContent: 'center',
  alignItems: 'center',
  bg: 'transparent',
  borderColor: '$borderLight400',
  borderWidth: 2,
  borderRadius: 999,
  ':checked': { borderColor: '$primary600' },
  ':hover': {
    borderColor: '$borderLight500',
    ':checked': { borderColor: '$primary700' },
    ':invalid': { borderColor: '$error700' },
    ':disabled': { borderColor: '$borderLight400', ':invalid': { borderColor: '$error400' } },
  },
  ':active': { borderColor: '$primary800' },
  ':invalid': { borderColor: '$error700' },
  ':disabled': {
    opacity: 0.4,
    ':checked': { borderColor: '$borderLight400' },
    ':invalid': { borderColor: '$error400' },
  },
  _web: { ':focusVisible': { outlineWidth: 2, outlineColor: '$primary700', outlineStyle: 'solid' } },
  _dark: {
    borderColor: '$borderDark500',
    ':hover': {
      borderColor: '$borderDark400',
      ':checked': { borderColor: '$primary400' },
      ':invalid': { borderColor: '$error400' },
      ':disabled': {
        borderColor: '$borderDark500',
        ':checked': { borderColor: '$primary500' },
        ':invalid': { borderColor: '$error400' },
      },
    },
    ':checked': { borderColor: '$primary500' },
    ':active': { borderColor: '$primary300' },
    ':invalid': { borderColor: '$error400' },
    _web: { ':focusVisible': { outlineColor: '$primary400' } },
  },
});

export const RadioIcon = styleRecord({
  borderRadius: '$full',
  ':checked': {
    color: '$primary600',
    ':hover': { color: '$primary700', ':disabled': { color: '$primary600' } },
  },
  _dark: {
    ':checked': {
      color: '$primary500',
      ':hover': { color: '$primary400', ':disabled': { color: '$primary500' } },
    },
  },
});

export const RadioLabel = styleRecord({
  color: '$textLight600',
  ':checked': { color: '$textLight900' },
  ':hover': {
    color: '$textLight900',
    ':disabled': { color: '$textLight600', ':checked': { color: '$textLight900' } },
  },
  ':active': { color: '$textLight900' },
  ':disabled': { opacity: 0.4 },
  _web: { userSelect: 'none' },
  _dark: {
    color: '$textDark400',
    ':checked': { color: '$textDark100' },
    ':hover': {
      color: '$textDark100',
      ':disabled': { color: '$textDark400', ':checked': { color: '$textDark100' } },
    },
    ':active': { color: '$textDark100' },
  },
});
