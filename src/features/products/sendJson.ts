import { getBaseUrl } from '#/core/addresses';
import { fetchNext } from '#/core/client';

export const sendJson = async <Body>(path: string, body: object, method = 'POST') =>
  fetchNext<Body>(await getBaseUrl(path), { method, body: JSON.stringify(body) });
