import type { ScreenKey } from '#/core/routes';

/** The documents of a registration: back and front side of the Emirates ID, trade licence. */
export const DOCUMENTS = { EB: 'EB', EF: 'EF', TL: 'TL' } as const;

export type DocumentCode = keyof typeof DOCUMENTS;

/** The screen that asks for each document. */
export const DOCUMENTS_SCREEN_MAP = {
  EB: 'ProvideEmiratesIDBackScreen',
  EF: 'ProvideEmiratesIDFrontScreen',
  TL: 'ProvideTradeLicenseScreen',
} as const satisfies Record<DocumentCode, ScreenKey>;

/** The types of the files that may be uploaded, by their extension. */
export const IMAGE_MIME_TYPES: Readonly<Record<string, string | undefined>> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  heic: 'image/heic',
  heif: 'image/heif',
  pdf: 'application/pdf',
  gif: 'image/gif',
};
