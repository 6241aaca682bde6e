import { withTimeLimit } from '@sellvane/platform/requests/timeLimit';

const DOWNLOAD_LIMIT = 60_000;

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
  const download = async () => {
    const response = await fetch(address);
    if (!response.ok) throw new Error(`The document's server answered ${response.status}`);
    return response.arrayBuffer();
  };
  return withTimeLimit(download(), DOWNLOAD_LIMIT, () => new Error('The document took too long'));
}
