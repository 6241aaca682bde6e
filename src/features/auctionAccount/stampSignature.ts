import { PDFDocument } from 'pdf-lib';
import { STAMP_HEIGHT } from './signature';

/** The place of the signature on the last page, in points from its lower left corner. */
const PLACE = { x: 100, y: 170, height: STAMP_HEIGHT };

/** Draws a PNG picture of a signature on the last page of a PDF. */
export async function stampSignature(document: ArrayBuffer, picture: string, width: number) {
  const pdf = await PDFDocument.load(document);
  // iOS breaks the lines of long data.
  const signature = await pdf.embedPng(picture.replace(/[\r\n]/g, ''));
  pdf
    .getPages()
    .at(-1)!
    .drawImage(signature, { ...PLACE, width });
  return pdf.save() as Promise<Uint8Array<ArrayBuffer>>;
}
