import type { TextKey } from '#/core/texts';

/** The title of each reason for a rejection; its explanation has the same key with "_msg". */
export const rejections = {
  SP: 'spam',
  SC: 'scam',
  MC: 'miscategorized',
  RI: 'repetitive',
  II: 'illegal_item',
  PR: 'prohibited',
  ML: 'misleading',
  IB: 'outside_of_ip_block',
  PO: 'against_posting_rules',
  CI: 'copyright_infringement',
  PN: 'property_not_available',
  IP: 'incorrect_pricing',
  PD: 'photo_deleted',
  DU: 'duplicate',
  HE: 'undefined',
  TD: 'trademark',
  FU: 'fraudster',
} as const satisfies Record<string, TextKey>;

export type RejectionCode = keyof typeof rejections;
