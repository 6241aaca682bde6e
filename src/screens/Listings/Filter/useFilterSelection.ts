import { useState } from 'react';
import type { OptionItem } from '#/core/vocabulary';
import { useGetListingFilterOptionsQuery } from '#/features/listings';
import { useAgentType } from '#/features/session';
import {
  changedChoices,
  type FilterInputs,
  type FilterSelection,
  getSelectedMakesModels,
  startSelection,
} from './startSelection';

const idsOf = (input?: OptionItem[] | string) => (typeof input === 'string' ? input : '');

/** The form's choices, and the makes and models to choose from. */
export function useFilterSelection(inputs: FilterInputs) {
  const agentType = useAgentType();
  const [selection, setSelection] = useState(() => startSelection(inputs, agentType));
  const change = (choice: Partial<FilterSelection>) => setSelection(current => ({ ...current, ...choice }));

  // Beside a form that is open, quick filters and links change what is in force. The form follows them, and keeps what else
  // is chosen in it.
  const inForce = startSelection(inputs, agentType);
  const [followed, setFollowed] = useState(inForce);
  const changes = changedChoices(followed, inForce);
  if (Object.keys(changes).length) {
    setFollowed(inForce);
    change(changes);
  }

  const { data, isLoadingError } = useGetListingFilterOptionsQuery(selection.selectedMakes, {
    refetchOnMount: false,
    refetchOnWindowFocus: false,
  });
  const { makesOptions = [], modelOptions = [] } = data ?? {};

  // Keys turn into choices once: whoever empties a list later finds it empty.
  const [awaited, setAwaited] = useState({
    makes: idsOf(inputs.selectedMakes),
    models: idsOf(inputs.selectedModels),
  });
  if (awaited.makes && makesOptions.length) {
    setAwaited({ ...awaited, makes: '' });
    if (!selection.selectedMakes.length) {
      change({ selectedMakes: getSelectedMakesModels(awaited.makes, makesOptions) });
    }
  } else if (awaited.models && modelOptions.length) {
    setAwaited({ ...awaited, models: '' });
    if (!selection.selectedModels.length) {
      change({ selectedModels: getSelectedMakesModels(awaited.models, modelOptions) });
    }
  }

  return { selection, change, makesOptions, modelOptions, hasFailed: isLoadingError };
}
