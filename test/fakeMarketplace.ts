import { renewSessionMark, saveTokens, storage } from '#/core/storage';

export interface FakeCall {
  method: string;
  path: string;
  headers: Record<string, string>;
  form: Record<string, unknown>;
  json?: unknown;
  /** Answers with this status and body; a record goes out as JSON. */
  answer: (status: number, body?: unknown) => void;
  /** No answer will come. */
  drop: () => void;
}

/** Takes the place of the network in tests. A call waits for its answer unless its path has a reply. */
export function fakeMarketplace(replies: Record<string, (call: FakeCall) => void> = {}) {
  const calls: FakeCall[] = [];

  global.fetch = ((address: string, { method = 'GET', headers, body, signal }: RequestInit = {}) =>
    new Promise<Response>((resolve, reject) => {
      const call: FakeCall = {
        method,
        path: address.replace(/^https?:\/\/[^/]*/, ''),
        headers: { ...(headers as Record<string, string>) },
        form:
          body instanceof FormData ? Object.fromEntries(body as unknown as Iterable<[string, unknown]>) : {},
        ...(typeof body === 'string' && /^[[{]/.test(body) && { json: JSON.parse(body) }),
        answer: (status, sent) => resolve(answerOf(status, sent)),
        drop: () => reject(new TypeError('Network request failed')),
      };
      signal?.addEventListener('abort', call.drop);
      calls.push(call);
      replies[call.path]?.(call);
    })) as typeof fetch;

  return { calls, paths: () => calls.map(({ path }) => path) };
}

function answerOf(status: number, body: unknown) {
  const text = typeof body === 'string' ? body : body === undefined ? '' : JSON.stringify(body);
  return { status, ok: status < 300, headers: new Headers(), text: async () => text } as Response;
}

/** An access token with these claims. */
export const tokenOf = (claims: object) =>
  `head.${btoa(JSON.stringify(claims)).replace(/=+$/, '')}.signature`;

export const ACCESS_TOKEN_OF_DEALER = tokenOf({ user_data: { user_id: 4821, email: 'dealer@example.com' } });

/** Starts from an empty device with a dealer signed in. */
export async function signInDealer() {
  storage.clearAll();
  renewSessionMark();
  saveTokens({ access_token: ACCESS_TOKEN_OF_DEALER, refresh_token: 'refresh-1' });
}
