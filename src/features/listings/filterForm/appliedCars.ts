import type { OptionItem } from '#/core/vocabulary';
import type { CarSelection } from './MakeAndModel';

const named = (label: string, options: OptionItem[]) =>
  options.length ? [`${label}: ${options.map(({ text }) => text).join(',')}`] : [];

/** The chosen makes and models, as the event of a filter lists them. */
export const appliedCars = ({ selectedMakes, selectedModels }: CarSelection) => [
  ...named('makes', selectedMakes),
  ...named('models', selectedModels),
];
