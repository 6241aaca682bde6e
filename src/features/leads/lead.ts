import { capitalizeWords } from '@sellvane/platform/capitalizeWords';
import { fullDateFormat, isDateYesterday, shortTitle } from '#/core/format';
import { translate } from '#/core/texts';
import { useToday } from '#/core/utilities/useToday';
import type { OptionItem } from '#/core/vocabulary';

/** One enquiry on a listing. "1" in a contact flag means yes. */
export interface Lead extends Enquirer {
  lead_id: string | number;
  listing_id?: string | number;
  listing_uuid?: string;
  listing_title?: string;
  /** Empty or "Not Found" when the listing has no picture. */
  image_url?: string;
  /** "Unknown" when there is no way to reach the enquirer. */
  user_email?: string;
  /** As the enquirer has typed it. */
  user_phone?: string;
  user_unique_id?: string;
  date_sent?: string;
  car_make?: string;
  car_make_ar?: string;
  car_model?: string;
  car_model_ar?: string;
  year?: number;
  kilometers?: number | string;
  listing_price?: number | string;
  is_phone_lead?: string;
  is_sms_lead?: string;
  is_whatsapp_lead?: string;
}

/** "unknown", in any case, stands for a name that was not given. */
interface Enquirer {
  user_first_name?: string;
  user_last_name?: string;
}

/** The leads service wraps each record so. */
interface Hit<Source> {
  _id: string;
  _source: Source;
}

export type LeadHit = Hit<Lead>;

/** One contact that an enquirer has made: "callphone", "showphone", "sms", "whatsapp" or "chat". */
export type LeadHistoryEntry = Hit<Enquirer & { lead_type?: string; date_sent?: string }>;

/** What a list of leads is asked to show. */
export interface LeadsSearchState {
  searchText: string;
  sortOption: OptionItem;
  makes: OptionItem[];
  models: OptionItem[];
  leadType: OptionItem;
  userIds: string[];
  /** Legacy ids. */
  listingIds: (string | number)[];
}

/** The day of a lead or a call as its row says it. */
export function useDay(date: string | undefined) {
  const today = useToday();
  if (!date) return { text: '', isYesterday: false };
  const isYesterday = isDateYesterday(date, today);
  return { text: isYesterday ? translate('yesterday') : fullDateFormat(date), isYesterday };
}

const isGiven = (name?: string) => name && name.toLowerCase() !== 'unknown';

/** What there is of an enquirer's name. */
export const prepareLeadsName = (firstName: string | undefined, lastName: string | undefined) =>
  capitalizeWords([firstName, lastName].filter(isGiven).join(' ') || translate('unknown_user'));

/** A name as it fits between the buttons of a header. */
export const headerTitleOf = (name: string) => capitalizeWords(shortTitle(name));
