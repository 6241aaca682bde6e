import { type CallRequest, textOf } from '../http/request';
import { readToken } from '../tokens';
import type { World } from '../world';
import type { Dealer } from '../world/types';
import { html, type Language, page } from './html';

/**
 * Whose page this is. The first page of a flow carries the temporary token in its address; those after it, and pages in a
 * browser window of their own, come with the cookie.
 */
export function visitorOf(request: CallRequest, world: World): Dealer {
  const claims = readToken(world, 'temporary', tokenOf(request));
  const person = typeof claims === 'string' ? undefined : world.people.get(claims.email);
  const dealer = person && world.dealers.get(person.actsFor);
  if (!dealer) throw page('en', 'Please sign in', html`<p>Open this page from the app.</p>`);
  return dealer;
}

export const tokenOf = ({ query, headers }: CallRequest) =>
  query.get('token') ?? /(?:^|; )session=([^;]+)/.exec(headers.cookie ?? '')?.[1] ?? '';

export const languageOf = ({ path }: CallRequest): Language => (path.startsWith('/ar/') ? 'ar' : 'en');

export const fieldOf = ({ fields }: CallRequest, name: string) => textOf(fields[name]).trim();
