import { deepEqual } from '#/core/utilities';
import {
  type AgentAccountType,
  DefaultListingScreenParams,
  type ListingScreenParams,
  type OptionItem,
} from '#/core/vocabulary';
import {
  matchValueToExpiryInObject,
  matchValueToExpiryStatusObject,
  matchValueToListingTypeObject,
  matchValueToRatingTypeObject,
  matchValueToStatusObject,
} from '#/features/listings';

/** What the form chooses. */
export type FilterSelection = Pick<
  ListingScreenParams,
  | 'selectedMakes'
  | 'selectedModels'
  | 'selectedListingType'
  | 'selectedRatingType'
  | 'selectedStatus'
  | 'selectedExpiryStatus'
  | 'selectedExpiryIn'
>;

/** What the form begins with. Links name options by their keys, several of them with commas between. */
export type FilterInputs = { [Name in keyof FilterSelection]?: FilterSelection[Name] | string };

/** Makes and models that are given by their keys stay out until their options are known. */
export function startSelection(inputs: FilterInputs, agentType: AgentAccountType): FilterSelection {
  const defaults = DefaultListingScreenParams();
  const list = (input?: OptionItem[] | string) => (Array.isArray(input) ? input : []);
  const option = (
    input: OptionItem | string | undefined,
    match: (key: string) => OptionItem | undefined,
    otherwise: OptionItem,
  ) => (typeof input === 'string' ? match(input) : input) ?? otherwise;

  return {
    selectedMakes: list(inputs.selectedMakes),
    selectedModels: list(inputs.selectedModels),
    selectedListingType: option(
      inputs.selectedListingType,
      key => matchValueToListingTypeObject(key, agentType),
      defaults.selectedListingType,
    ),
    selectedRatingType: option(
      inputs.selectedRatingType,
      matchValueToRatingTypeObject,
      defaults.selectedRatingType,
    ),
    selectedStatus: option(inputs.selectedStatus, matchValueToStatusObject, defaults.selectedStatus),
    selectedExpiryStatus: option(
      inputs.selectedExpiryStatus,
      matchValueToExpiryStatusObject,
      defaults.selectedExpiryStatus,
    ),
    selectedExpiryIn: option(inputs.selectedExpiryIn, matchValueToExpiryInObject, defaults.selectedExpiryIn),
  };
}

const keysOf = (choice: OptionItem | OptionItem[]) => [choice].flat().map(({ key }) => key);

/** What differs between two selections, as the later one has it. Models go with their makes. */
export function changedChoices(before: FilterSelection, after: FilterSelection): Partial<FilterSelection> {
  const hasChanged = (name: keyof FilterSelection) => !deepEqual(keysOf(before[name]), keysOf(after[name]));
  const names = Object.keys(after) as (keyof FilterSelection)[];
  const changed = names.filter(
    name => hasChanged(name) || (name === 'selectedModels' && hasChanged('selectedMakes')),
  );
  return Object.fromEntries(changed.map(name => [name, after[name]]));
}

/** The options behind a text of keys. */
export function getSelectedMakesModels(ids: string, options: OptionItem[]) {
  const keys = ids.split(',');
  return options.filter(({ key }) => keys.includes(`${key}`));
}
