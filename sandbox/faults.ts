import { answer } from './http/answer';
import type { CallRequest } from './http/request';

/** One planned misbehaviour. With nothing but `delayMs` or `held` the true answer comes late. */
export type Fault = {
  /** Beginning of the path, which the query follows: "/dealer/v2/listing/?" spares requests without one. */
  path: string;
  method?: string;
  /** Requests that pass untouched first. */
  skip?: number;
  /** Requests that it hits then. */
  times?: number;
  status?: number;
  body?: unknown;
  text?: string;
  delayMs?: number;
  /** The answer waits until it is released. */
  held?: boolean;
  /** The connection breaks without an answer. */
  drop?: boolean;
  /** The request does its work at once: only its answer is spoiled. */
  done?: boolean;
};

export const withQuery = (path: string, query: URLSearchParams) => (query.size ? `${path}?${query}` : path);

export type Faults = ReturnType<typeof makeFaults>;

export function makeFaults() {
  let planned: Required<Pick<Fault, 'skip' | 'times'>>[] & Fault[] = [];
  const waiting: (() => void)[] = [];
  return {
    add: (fault: Fault) => void planned.push({ ...fault, skip: fault.skip ?? 0, times: fault.times ?? 1 }),
    clear() {
      planned = [];
      waiting.length = 0;
    },
    untilReleased: () => new Promise<void>(resolve => waiting.push(resolve)),
    /** Lets the held answers go, and those whose request is still to come. */
    release() {
      for (const fault of planned) fault.held = false;
      for (const answerNow of waiting.splice(0)) answerNow();
    },
    /** The fault that hits this request, if any. Each fault counts the requests that reach it. */
    take({ method, path, query }: Pick<CallRequest, 'method' | 'path' | 'query'>): Fault | undefined {
      const address = withQuery(path, query);
      for (const fault of planned) {
        if (!address.startsWith(fault.path) || (fault.method && fault.method !== method) || !fault.times)
          continue;
        if (fault.skip) {
          fault.skip -= 1;
          continue;
        }
        fault.times -= 1;
        return fault;
      }
      return undefined;
    },
  };
}

/** The answer that a fault names; nothing when it only delays the true one. */
export function answerInstead({ status, body, text }: Fault) {
  if (text !== undefined) return answer({ status, html: text });
  return status === undefined && body === undefined ? undefined : answer({ status, json: body });
}
