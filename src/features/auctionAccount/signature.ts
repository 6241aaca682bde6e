export type SignatureType = 'draw' | 'type';

/** A drawn signature is a PNG as a data URL, a typed one the name. */
export type AgreementSignature = { type: SignatureType; data: string } | { type: null; data: null };

export const NO_SIGNATURE: AgreementSignature = { type: null, data: null };

export const STAMP_HEIGHT = 50;
const STAMP_WIDTH = 150;
const LETTER_WIDTH = 15;

/** How wide a signature is on the page, in points. Long names need more room. */
export const stampWidth = ({ type, data }: AgreementSignature) =>
  type === 'type' ? Math.max(STAMP_WIDTH, LETTER_WIDTH * data.length) : STAMP_WIDTH;
