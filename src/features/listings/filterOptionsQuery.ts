import { entriesWith } from '@sellvane/platform/requests/received';
import { useQueryClient } from '@tanstack/react-query';
import { FACET_API_URL } from '#/core/addresses';
import { answerWith, read } from '#/core/client';
import { type ApiQueryOptions, useApiQuery } from '#/core/requests';
import type { OptionItem } from '#/core/vocabulary';

const STARTED = Date.now();
const QUERY_KEY = ['listing-filters'];

interface Facet {
  id: string | number;
  name: string;
}

export interface ListingFacetMake extends Facet {
  model: Facet[];
}

export interface ListingFilterOptions {
  makesOptions: OptionItem[];
  /** The models of the chosen makes; missing when no choice was passed. */
  modelOptions?: OptionItem[];
}

/** The makes that the dealer has listings of, with their models. */
export async function getListingFilters(signal: AbortSignal): Promise<ListingFacetMake[]> {
  const { make } = answerWith(await read<{ make: ListingFacetMake[] }>(FACET_API_URL, signal), 'make');
  return entriesWith(make, 'id', 'name')
    .map(each => ({ ...each, model: entriesWith(each.model, 'id', 'name') }))
    .sort((first, second) => (first.name < second.name ? -1 : first.name > second.name ? 1 : 0));
}

const toOption = ({ id, name }: Facet): OptionItem => ({ text: name, key: `${id}` });

export function optionsOf(makes: ListingFacetMake[], selectedMakes?: OptionItem[]): ListingFilterOptions {
  return {
    makesOptions: makes.map(toOption),
    modelOptions: selectedMakes?.flatMap(
      ({ key }) => makes.find(({ id }) => `${id}` === `${key}`)?.model.map(toOption) ?? [],
    ),
  };
}

type Options = Omit<ApiQueryOptions<ListingFacetMake[]>, 'queryKey' | 'queryFn' | 'select'>;

/** One cached answer serves every caller; the models follow from each caller's own makes. */
export function useGetListingFilterOptionsQuery(selectedMakes?: OptionItem[], options: Options = {}) {
  return useApiQuery({
    queryKey: QUERY_KEY,
    queryFn: ({ signal }) => getListingFilters(signal),
    select: (makes: ListingFacetMake[]) => optionsOf(makes, selectedMakes),
    // Until the list is pulled, or the app starts anew.
    staleTime: ({ state }) => (state.dataUpdatedAt < STARTED ? 0 : Infinity),
    ...options,
  });
}

/** The next screen that needs the options asks the back end again. The former ones stay until then. */
export function useInvalidateGetListingFilterOptionsQuery() {
  const queryClient = useQueryClient();
  return { reset: () => void queryClient.invalidateQueries({ queryKey: QUERY_KEY, refetchType: 'none' }) };
}
