import './testNetwork';
import { startSandbox } from './server';
import { makePeople } from './world/people';

type Json = any; // eslint-disable-line @typescript-eslint/no-explicit-any -- answers are looked at field by field

type Options = { method?: string; headers?: Record<string, string>; form?: FormData; json?: unknown };

/** A sandbox of its own for a test file, and a caller that keeps no state. */
export async function openSandbox() {
  const sandbox = await startSandbox({ port: 0, webPort: 0, delayMs: 0, rivals: false });
  const origin = `http://127.0.0.1:${sandbox.port}`;

  const ask = (path: string, { method, headers, form, json }: Options = {}) =>
    fetch(path.startsWith('http') ? path : origin + path, {
      method: method ?? (form || json ? 'POST' : 'GET'),
      headers: { ...(json ? { 'content-type': 'application/json' } : {}), ...headers },
      body: form ?? (json ? JSON.stringify(json) : undefined),
      redirect: 'manual',
    });

  const read = async (path: string, options?: Options): Promise<Json> => (await ask(path, options)).json();

  const signIn = async (email: string) => {
    const { access_token, refresh_token, token } = await read('/en/auth/login/', {
      form: formOf({ username: email, password: 'sandbox' }),
    });
    return { access: access_token, refresh: refresh_token, temporary: token } as Record<string, string>;
  };

  /** Calls as the owner of the access token. */
  const as =
    (access: string) =>
    (path: string, options: Options = {}) =>
      read(path, { ...options, headers: { 'x-access-token': access, ...options.headers } });

  /** Signs on to the auction back office; `call` goes to `/api/…` under that session. */
  const asBidder = async (email: string) => {
    const { userId } = makePeople(Date.now()).people.find(person => person.email === email)!;
    const answer = await ask('/external/auction/auth', {
      json: { email, external_id: String(userId) },
      headers: { 'auth-token': 'any' },
    });
    const headers = Object.fromEntries(
      ['access-token', 'client', 'uid'].map(name => [name, answer.headers.get(name)!]),
    );
    const { user }: Json = await answer.json();
    return { user, call: (path: string, options?: Options) => read(`/api/${path}`, { ...options, headers }) };
  };

  return { ...sandbox, origin, ask, read, signIn, as, asBidder };
}

export function formOf(fields: Record<string, string | Blob>) {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  return form;
}
