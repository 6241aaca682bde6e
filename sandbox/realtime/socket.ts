import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import WebSocket from 'faye-websocket';
import { partsOf, type Json, type RealtimeDatabase } from './database';

type Request = { r: number; a: string; b: { p?: string } };

/** Speaks the wire protocol of the Firebase JavaScript SDK on one connection. */
export function serveRealtime(
  request: IncomingMessage,
  stream: Duplex,
  head: Buffer,
  database: RealtimeDatabase,
) {
  const socket = new WebSocket(request, stream, head);
  const stops = new Map<string, () => void>();
  let signedIn = false;
  const send = (type: 'c' | 'd', content: unknown) => socket.send(JSON.stringify({ t: type, d: content }));
  const sendValue = (path: string[], value: Json) =>
    send('d', { a: 'd', b: { p: path.join('/'), d: value } });

  const actions: Record<string, (body: Request['b']) => { s: string; d: unknown }> = {
    auth: () => {
      signedIn = true;
      return ok({ auth: {} });
    },
    unauth: () => {
      signedIn = false;
      return ok();
    },
    q: ({ p = '/' }) => {
      if (!signedIn) return DENIED;
      stops.get(p)?.();
      stops.set(p, database.listen(p, sendValue));
      sendValue(partsOf(p), database.read(p));
      return ok();
    },
    n: ({ p = '/' }) => {
      stops.get(p)?.();
      stops.delete(p);
      return ok();
    },
    g: ({ p = '/' }) => (signedIn ? ok(database.read(p)) : DENIED),
    // the app only reads: bids and the like go through the back office
    p: () => DENIED,
    m: () => DENIED,
  };

  send('c', { t: 'h', d: { ts: Date.now(), v: '5', h: request.headers.host, s: 'sandbox' } });
  socket.on('message', ({ data }: { data: string }) => {
    if (data === '0') return; // keeps the connection alive
    const { t: type, d: asked } = JSON.parse(data) as { t: string; d: Request };
    if (type === 'd') send('d', { r: asked.r, b: actions[asked.a]?.(asked.b) ?? ok() });
  });
  socket.on('close', () => stops.forEach(stop => stop()));
}

const ok = (value: unknown = {}) => ({ s: 'ok', d: value });
const DENIED = { s: 'permission_denied', d: 'Permission denied' };
