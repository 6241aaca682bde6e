import { inReadingOrder } from '@sellvane/platform/mirror/directed';
import type { OptionItem } from '#/core/vocabulary';
import type { CarSelection } from './MakeAndModel';

const named = (label: string, options: OptionItem[]) =>
  options.length ? [`${label}: ${options.map(({ text }) => text).join(',')}`] : [];

/** The chosen makes and models, as the event of a filter lists them. */
export const appliedCars = ({ selectedMakes, selectedModels }: CarSelection) => [
  ...named('makes', selectedMakes),
  ...named('models', selectedModels),
];

/** Toyota, or Toyota + 2 More. */
export function getDisplayText(placeholder: string, more: string, [first, ...others]: OptionItem[]) {
  if (!first) return placeholder;
  return others.length ? inReadingOrder(`${first.text} + ${others.length} ${more}`) : first.text;
}
