import { resolve } from 'node:path';
import { agreementPdf } from '../documents/agreement';
import { answer, refuse } from '../http/answer';
import { fileAnswer } from '../http/files';
import { route } from '../http/route';
import { AGREEMENT_CODE } from '../world/dealers';

const PICTURES = resolve(__dirname, '../pictures');
const NO_FILE = refuse(404, { error: 'No such file' });

/** Everything that is downloaded without a session: pictures, documents, and what was uploaded. */
export const fileCalls = [
  // the width that callers ask for changes nothing: the pictures are small enough
  route(
    'GET',
    '/pictures/{name}',
    async ({ params }) => (await fileAnswer(PICTURES, params.name, 3600)) ?? NO_FILE,
  ),
  route('GET', '/documents/auction-agreement.pdf', async ({ query }) =>
    answer({
      bytes: await agreementPdf(AGREEMENT_CODE, query.get('signed_by') ?? ''),
      headers: { 'content-type': 'application/pdf' },
    }),
  ),
  route('GET', '/files/{number}/{name}', ({ path }, world) => {
    const file = world.files.get(path);
    return file ? answer({ bytes: file.bytes, headers: { 'content-type': file.type } }) : NO_FILE;
  }),
];
