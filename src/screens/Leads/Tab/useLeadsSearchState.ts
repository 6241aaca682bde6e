import { useState } from 'react';
import { useParams } from '#/core/routes';
import { DefaultLeadsScreenParams, type LeadsScreenParams } from '#/core/vocabulary';
import type { LeadsSearchState } from '#/features/leads/lead';
import { plainSearch } from '#/features/leads/options';

/** Always with new lists: each arrival loads the leads again. */
function withParams(search: LeadsSearchState, params: Partial<LeadsScreenParams> = {}): LeadsSearchState {
  const {
    selectedMakes = [],
    selectedModels = [],
    selectedLeadType,
    searchText = search.searchText,
  } = params;
  return {
    ...search,
    searchText,
    makes: [...selectedMakes],
    models: [...selectedModels],
    leadType: selectedLeadType ?? DefaultLeadsScreenParams().selectedLeadType,
  };
}

/** What the tab is asked to show. Whoever leads here says which cars and which type, and may end the search; the order stays. */
export function useLeadsSearchState() {
  const params = useParams<'LeadsScreen'>();
  const [searchState, setSearchState] = useState(() => withParams(plainSearch(), params));
  const [appliedParams, setAppliedParams] = useState(params);
  if (params !== appliedParams) {
    setAppliedParams(params);
    setSearchState(withParams(searchState, params));
  }
  return [searchState, setSearchState] as const;
}
