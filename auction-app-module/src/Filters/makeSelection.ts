import type { ListItem } from '../Records/BuyingPreference';
import type { MakeSelection } from '../Records/FilterField';

// The back office deletes a saved make only when it is told to. So a saved make never leaves the list: it is marked.

export const chosenMakes = (entries: MakeSelection[]) => entries.filter(({ destroy }) => !destroy);

export const isChosen = (entries: MakeSelection[], { id }: ListItem) =>
  chosenMakes(entries).some(({ make }) => make.id === id);

const removed = (entry: MakeSelection) => (entry.id === undefined ? [] : [{ ...entry, destroy: true }]);

export const withoutMakes = (entries: MakeSelection[]): MakeSelection[] => entries.flatMap(removed);

export const withoutMake = (entries: MakeSelection[], { id }: ListItem): MakeSelection[] =>
  entries.flatMap(entry => (entry.make.id === id ? removed(entry) : [entry]));

export const withMake = (entries: MakeSelection[], make: ListItem): MakeSelection[] =>
  entries.some(entry => entry.make.id === make.id)
    ? entries.map(entry => (entry.make.id === make.id ? { ...entry, destroy: undefined } : entry))
    : [...entries, { make }];

export const toggleMake = (entries: MakeSelection[], make: ListItem) =>
  (isChosen(entries, make) ? withoutMake : withMake)(entries, make);
