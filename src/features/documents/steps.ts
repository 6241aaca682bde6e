import type { DocumentCode } from '#/core/vocabulary';

type Remaining = readonly DocumentCode[];

// Each document still missing takes two steps: it is provided, then verified.
export const captureStep = (remaining: Remaining, document: DocumentCode) =>
  2 * remaining.indexOf(document) + 1;
export const verifyStep = (remaining: Remaining, document: DocumentCode) =>
  captureStep(remaining, document) + 1;

/** The document to ask for after this one; nothing after the last. */
export const nextDocument = (remaining: Remaining, document: DocumentCode): DocumentCode | undefined =>
  remaining[remaining.indexOf(document) + 1];
