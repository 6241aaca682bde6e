import type { PageSource } from '@sellvane/platform/lists/paging';
import { number } from '@sellvane/platform/readers';
import { entriesWith, hasFields, orNone } from '@sellvane/platform/requests/received';
import { LEADS_DPV_API_URL, LEADS_LPV_API_URL } from '#/core/addresses';
import { answerWith, read } from '#/core/client';
import type { LeadHistoryEntry, LeadHit, LeadsSearchState } from './lead';

const PAGE_SIZE = 10;

/** The path of a list's first page. Makes and models go by their names. */
export function getLeadsURL(search: LeadsSearchState) {
  const { searchText, sortOption, makes, models, leadType, userIds, listingIds } = search;
  const parameters = {
    search_string: searchText ? [searchText.toLowerCase()] : [],
    limit: [PAGE_SIZE],
    sort_by: sortOption.key ? [sortOption.key] : [],
    make: makes.map(({ text }) => text.toLowerCase()),
    model: models.map(({ text }) => text.toLowerCase()),
    leadtype: leadType.key === 'all' ? [] : [leadType.key],
    userIds,
    listingIds,
  };
  const query = Object.entries(parameters).flatMap(([name, values]) =>
    values.map(value => `${name}=${encodeURIComponent(value)}`),
  );
  return `${LEADS_LPV_API_URL}?${query.join('&')}`;
}

interface LeadsAnswer {
  leads: LeadHit[];
  next: string;
  total: number;
}

/** Where every list of leads gets its rows. */
export const leadPages: PageSource<LeadHit, LeadsSearchState, string> = {
  async fetchPage(search, nextUrl, signal) {
    const answer = await read<LeadsAnswer>(nextUrl ?? getLeadsURL(search), signal);
    const { next } = answer;
    const total = number(answer.total);
    const { leads } = answerWith({ ...answer, leads: orNone(answer.leads, total) }, 'leads');
    return {
      rows: entriesWith(leads, '_id').flatMap(({ _id, _source }) =>
        hasFields(_source, 'lead_id') ? [{ _id, _source }] : [],
      ),
      // A page of another length was the last one.
      next: (leads.length === PAGE_SIZE && next) || undefined,
      totalCount: total,
    };
  },
  keyOf: ({ _id }) => _id,
};

export const getLeadDPVURL = (userId?: string) =>
  `${LEADS_DPV_API_URL}?${userId ? `user_unique_id=${encodeURIComponent(userId)}` : ''}`;

/** Every contact that one enquirer has made. */
export async function fetchLeadHistory(
  userId: string | undefined,
  signal: AbortSignal,
): Promise<LeadHistoryEntry[]> {
  const answer = await read<{ leads: LeadHistoryEntry[] }>(getLeadDPVURL(userId), signal);
  return entriesWith(answerWith(answer, 'leads').leads, '_id', '_source');
}
