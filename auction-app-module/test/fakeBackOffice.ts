export interface FakeAnswer {
  status?: number;
  headers?: Record<string, string>;
  body?: unknown;
}

interface Request {
  method: string;
  path: string;
  headers: Record<string, string>;
  body: Record<string, unknown>;
}

type Handler = (request: Request) => FakeAnswer | Promise<FakeAnswer>;

/** Takes the place of `fetch`. Handlers are found by the beginning of the path; one that returns a promise holds its answer back. */
export function fakeBackOffice(handlers: Record<string, Handler>) {
  const requests: Request[] = [];
  globalThis.fetch = (async (url: string, { method, headers, body }: RequestInit) => {
    const path = url.replace(/^https?:\/\/[^/]+\//, '');
    const request: Request = {
      method: method!,
      path,
      headers: headers as Record<string, string>,
      body: JSON.parse((body as string | undefined) ?? '{}'),
    };
    requests.push(request);
    const handler = Object.entries(handlers).find(([start]) => path.startsWith(start))?.[1];
    const answer = handler ? await handler(request) : { status: 404 };
    return {
      status: answer.status ?? 200,
      headers: new Headers(answer.headers),
      text: async () => JSON.stringify(answer.body ?? {}),
    };
  }) as unknown as typeof fetch;
  return { requests, to: (path: string) => requests.filter(request => request.path.startsWith(path)) };
}

/** An answer that comes when the test says so. */
export function held<Value>() {
  let release!: (value: Value) => void;
  const answer = new Promise<Value>(resolve => {
    release = resolve;
  });
  return { answer, release };
}
