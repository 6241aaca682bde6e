import { translate } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';
import type { LeadsSearchState } from './lead';

export const getLeadTypes = () => [
  { id: 1, text: translate('all'), key: 'all', testID: 'lead-type-all-btn' },
  { id: 3, text: translate('phone'), key: 'is_phone_lead', testID: 'lead-type-phone-btn' },
  { id: 4, text: translate('sms'), key: 'is_sms_lead', testID: 'lead-type-sms-btn' },
  { id: 5, text: translate('whatsapp'), key: 'is_whatsapp_lead', testID: 'lead-type-whatsapp-btn' },
];

export const getSortItems = (): [OptionItem, OptionItem] => [
  { text: translate('newest_to_oldest'), key: 'created_desc' },
  { text: translate('oldest_to_newest'), key: 'created_asc' },
];

/** Every lead, the newest first, with no type chosen: what each list narrows down. */
export const plainSearch = (): LeadsSearchState => ({
  searchText: '',
  sortOption: getSortItems()[0],
  makes: [],
  models: [],
  leadType: { text: '', key: '' },
  userIds: [],
  listingIds: [],
});
