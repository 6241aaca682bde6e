/*
 * Describes plain layout containers; both stacks share the same `space` steps, and `reversed`
 * keeps the axis but runs the children from its other end.
 */
import { styleRecord } from '../record';
import { gaps } from './shared';

export const Box = styleRecord({});

export const Center = styleRecord({ alignItems: 'center', justifyContent: 'center' });

export const HStack = styleRecord({
  flexDirection: 'row',
  variants: { space: gaps, reversed: { true: { flexDirection: 'row-reverse' } } },
});

export const VStack = styleRecord({
  flexDirection: 'column',
  variants: { space: gaps, reversed: { true: { flexDirection: 'column-reverse' } } },
});
