import type { FormatMessage } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';
import type { LeadsSearchState } from './lead';

export const getLeadTypes = (formatMessage: FormatMessage) => [
  { id: 1, text: formatMessage('all'), key: 'all', testID: 'lead-type-all-btn' },
  { id: 3, text: formatMessage('phone'), key: 'is_phone_lead', testID: 'lead-type-phone-btn' },
  { id: 4, text: formatMessage('sms'), key: 'is_sms_lead', testID: 'lead-type-sms-btn' },
  { id: 5, text: formatMessage('whatsapp'), key: 'is_whatsapp_lead', testID: 'lead-type-whatsapp-btn' },
];

export const getSortItems = (formatMessage: FormatMessage): [OptionItem, OptionItem] => [
  { text: formatMessage('newest_to_oldest'), key: 'created_desc' },
  { text: formatMessage('oldest_to_newest'), key: 'created_asc' },
];

/** Every lead, the newest first, with no type chosen: what each list narrows down. */
export const plainSearch = (formatMessage: FormatMessage): LeadsSearchState => ({
  searchText: '',
  sortOption: getSortItems(formatMessage)[0],
  makes: [],
  models: [],
  leadType: { text: '', key: '' },
  userIds: [],
  listingIds: [],
});
