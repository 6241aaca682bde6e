import { flag, type Read, record, text, wholeNumber } from '@sellvane/platform/readers';

const readTexts = record({ en: text, ar: text });

/** An alert. */
export const readNotification = record(
  {
    id: wholeNumber,
    is_read: flag,
    source_type: text,
    created_at: text,
    payload: record({
      headings: readTexts,
      contents: readTexts,
      data: record({
        notification_type: text,
        /** The negotiation's, where that is the source. */
        id: wholeNumber,
        auction_id: wholeNumber,
        inventoriable_id: wholeNumber,
      }),
    }),
  },
  'id',
);
export type AuctionNotification = Read<typeof readNotification>;
