/*
 * Takes uploads of documents and avatars and serves them again. The first call reserves an entry
 * and returns an address with a signature; the file is then put to that address and can be fetched
 * by its id. The entries live in the world's map of uploads.
 */
import { answer, refuse } from '../http/answer';
import { route } from '../http/route';
import { bidderOf } from './auction';

/** Uploads in two steps: the back office signs an address, the file itself goes to the storage behind it. */
export const storageCalls = [
  route('GET', '/api/{kind}/presigned_url', (request, world) => {
    bidderOf(request, world);
    const { query, origin, params } = request;
    const fileName = query.get('file_name');
    if (!['documents', 'avatars'].includes(params.kind) || !fileName) {
      return refuse(422, { errors: ['A file name is missing.'] });
    }
    // Ids follow the size of the map: 48213, then 48214. This works because no route here removes
    // an entry; with removals, an id could be given out twice.
    const id = 48_213 + world.uploads.size;
    const label = query.get('label_id');
    // The file stays null until the second step, and fetching it before then gives a 404.
    world.uploads.set(id, { fileName, labelId: label ? Number(label) : null, file: null });
    return { id, url: `${origin}/storage/${id}?signature=${signatureOf(id)}` };
  }),

  route('PUT', '/storage/{id}', ({ params, query, headers, bytes }, world) => {
    const upload = world.uploads.get(Number(params.id));
    if (!upload || query.get('signature') !== signatureOf(params.id)) {
      return refuse(403, { error: 'The signature does not fit.' });
    }
    // A further upload to the same address replaces the earlier file.
    upload.file = { type: headers['content-type'] ?? 'application/octet-stream', bytes };
    return answer({ status: 200 });
  }),

  route('GET', '/storage/{id}', ({ params }, world) => {
    const file = world.uploads.get(Number(params.id))?.file;
    return file
      ? answer({ bytes: file.bytes, headers: { 'content-type': file.type } })
      : refuse(404, { error: 'No such file' });
  }),
];

/**
 * Takes a number when signing and the text from the path when checking; both give 'sandbox-48213'.
 */
const signatureOf = (id: number | string) => `sandbox-${id}`;
