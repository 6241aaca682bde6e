import { type DocumentCode, DOCUMENTS_SCREEN_MAP } from '#/core/vocabulary';

type Remaining = readonly string[];

// Each document still missing takes two steps: it is provided, then verified.
export const captureStep = (remaining: Remaining, document: DocumentCode) =>
  2 * remaining.indexOf(document) + 1;
export const verifyStep = (remaining: Remaining, document: DocumentCode) =>
  captureStep(remaining, document) + 1;

/** The screen that asks for the document after this one, or for the first of all. Nothing when none is left. */
export function nextCaptureScreen(remaining: Remaining, document = '') {
  const next = remaining[remaining.indexOf(document) + 1];
  return next ? DOCUMENTS_SCREEN_MAP[next as DocumentCode] : undefined;
}
