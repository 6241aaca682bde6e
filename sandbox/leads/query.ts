/*
 * Filters leads by the parameters of an address; a lead has to pass all the filters that are
 * given.
 */
import { inArabic } from '../world/arabicCarNames';
import type { ContactKind, StoredLead } from '../world/leads';

export const LEAD_TYPES: Record<string, ContactKind[]> = {
  is_phone_lead: ['callphone', 'showphone'],
  is_sms_lead: ['sms'],
  is_whatsapp_lead: ['whatsapp'],
};

export const hasContact = ({ contacts }: StoredLead, kinds: ContactKind[]) =>
  contacts.some(({ kind }) => kinds.includes(kind));

const searchedText = ({ enquirer, listing: { title, make, model } }: StoredLead) =>
  [enquirer.firstName, enquirer.lastName, title, inArabic(make), inArabic(model)].join(' ').toLowerCase();

/** The leads that an address asks for, in its order. `leads` come newest first. */
export function findLeads(leads: StoredLead[], query: URLSearchParams) {
  // Without a search this is one empty word, which every text contains. Several words may match in
  // any order, but none may be missing.
  const words = (query.get('search_string') ?? '').split(/\s+/);
  const kinds = LEAD_TYPES[query.get('leadtype') ?? ''];
  // A repeated parameter allows any of its values, and an absent one allows everything.
  const allows = (name: string, value: string) => !query.has(name) || query.getAll(name).includes(value);

  const found = leads.filter(
    lead =>
      words.every(word => searchedText(lead).includes(word)) &&
      (!kinds || hasContact(lead, kinds)) &&
      allows('make', lead.listing.make.toLowerCase()) &&
      allows('model', lead.listing.model.toLowerCase()) &&
      allows('userIds', lead.enquirer.id) &&
      allows('listingIds', String(lead.listing.legacy_id)),
  );
  // `filter` has made a new array, so reversing it leaves the caller's leads in their order.
  return query.get('sort_by') === 'created_asc' ? found.reverse() : found;
}
