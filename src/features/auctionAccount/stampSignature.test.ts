import { PDFDocument } from 'pdf-lib';
import { picturesOf } from '../../../test/picturesOf';
import { type AgreementSignature, stampWidth } from './signature';
import { stampSignature } from './stampSignature';

/** With the line breaks that iOS puts into it. */
const PICTURE =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAA\r\nDUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==\n';

const drawn: AgreementSignature = { type: 'draw', data: PICTURE };
const typed = (data: string): AgreementSignature => ({ type: 'type', data });

test.each([
  ['a drawn one on the only page', 1, drawn, 150],
  ['a drawn one on the last page of many', 3, drawn, 150],
  ['a short name', 2, typed('Omar'), 150],
  ['a name of 20 letters', 2, typed('Abdulrahman AlFalasi'), 300],
  ['the longest name', 2, typed('Mohammed Abdulrahman Al Maktou'), 450],
])('%s', async (_, pages, signature, width) => {
  const pdf = await PDFDocument.create();
  for (let i = 1; i <= pages; i++) pdf.addPage([595, 842]).drawText(`Page ${i}`);
  const agreement = await pdf.save();

  const signed = await picturesOf(
    await stampSignature(agreement.buffer as ArrayBuffer, PICTURE, stampWidth(signature)),
  );
  expect(signed).toEqual([...Array(pages - 1).fill([]), [{ x: 100, y: 170, width, height: 50 }]]);
});
