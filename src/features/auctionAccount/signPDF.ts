import { withTimeLimit } from '@sellvane/platform/requests/timeLimit';

/** A document that still comes may take its time. It is given up after so long without any more of it. */
const LONGEST_SILENCE = 60_000;

/**
 * The document at an address with the picture of a signature on its last page. It is made in memory: nobody's signed
 * agreement stays behind on the device.
 */
export async function signPDF(address: string, picture: string, width: number) {
  const [document, { stampSignature }] = await Promise.all([
    downloadPDF(address),
    import('./stampSignature'),
  ]);
  return stampSignature(document, picture, width);
}

async function downloadPDF(address: string) {
  const response = await inTime(fetch(address));
  if (!response.ok) throw new Error(`The document's server answered ${response.status}`);
  const pieces = response.clone().body!.getReader();
  while (!(await inTime(pieces.read())).done);
  return response.arrayBuffer();
}

const inTime = <Result>(work: Promise<Result>) =>
  withTimeLimit(work, LONGEST_SILENCE, () => new Error('No more of the document came'));
