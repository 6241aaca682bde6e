export const EN = 'en';
export const AR = 'ar';

/** The languages that the auctions speak, each named in its own script. */
export const LOCALE_LIST = [
  { id: '0', name: 'English', locale: EN },
  { id: '1', name: 'عربى', locale: AR },
];

/** A language as a tenant offers it and as the device keeps it. */
export interface AuctionLanguage {
  direction?: 'ltr' | 'rtl';
  id: string;
  locale: string;
  name: string;
}
