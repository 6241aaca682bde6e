/*
 * Writes an `Answer` to Node's response, and sets the headers that let pages from other local
 * ports call. `allowLoopback` has to run before `send`, which sends the headers off.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Answer } from './answer';

export function send(outgoing: ServerResponse, { parts }: Answer) {
  const { status = 200, headers, json, html, bytes } = parts;
  const typed = (type: string, content: string | Uint8Array) => {
    // The answer's own headers come last, so its content type replaces the default one, as for an
    // SVG sent as bytes.
    outgoing.writeHead(status, { 'content-type': type, ...headers }).end(content);
  };
  if (bytes !== undefined) typed('application/octet-stream', bytes);
  else if (html !== undefined) typed('text/html; charset=utf-8', html);
  else if (json !== undefined) typed('application/json', JSON.stringify(json));
  else outgoing.writeHead(status, headers).end();
}

/** A development server on another port of this machine may call, and read the session headers of the auctions. */
export function allowLoopback({ headers }: IncomingMessage, outgoing: ServerResponse) {
  const { origin } = headers;
  if (!origin || !/^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(origin)) return;
  // Browsers refuse "*" when credentials are sent, so the caller's origin is repeated, and `vary`
  // tells caches that the answer depends on it.
  outgoing.setHeader('access-control-allow-origin', origin);
  outgoing.setHeader('access-control-allow-credentials', 'true');
  outgoing.setHeader('access-control-allow-methods', 'GET, POST, PUT, DELETE');
  outgoing.setHeader('access-control-allow-headers', headers['access-control-request-headers'] ?? '*');
  outgoing.setHeader('access-control-expose-headers', 'access-token, client, uid');
  outgoing.setHeader('vary', 'origin');
}
