/*
 * Answers one client over one socket: each message is parsed, its action looked up by name, and
 * the result sent back under the number that the request came with. The user and the map of
 * listeners belong to this connection alone and are shared by the actions. Changes from the
 * database leave the same way as replies, through `send`, which rewrites the content, splits it
 * and hands the parts to `carry`.
 */
import WebSocket from 'faye-websocket';
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { withOrigin } from '../http/withOrigin';
import { claimsOf, mayRead } from './access';
import type { Connections } from './connections';
import { type Change, partsOf, type RealtimeDatabase } from './database';
import { hashOf } from './hash';

type Request = { r: number; a: string; b: { p?: string; h?: string; cred?: string } };

/** A longer message goes out in parts, and their number before them. */
const LONGEST_PART = 16_384;

/** Speaks the wire protocol of the Firebase JavaScript SDK on one connection. */
export function serveRealtime(
  request: IncomingMessage,
  stream: Duplex,
  head: Buffer,
  database: RealtimeDatabase,
  connections: Connections,
) {
  const socket = new WebSocket(request, stream, head);
  const origin = `http://${request.headers.host}`;
  const stops = new Map<string, () => void>();
  let userId: string | null = null;

  const carry = connections.inItsTime(text => socket.send(text));
  // A text of 40,000 characters goes out as "3" and then parts of 16,384, 16,384 and 7,232; one
  // that fits goes without a number.
  const send = (type: 'c' | 'd', content: unknown) => {
    const parts = partsOfMessage(JSON.stringify({ t: type, d: withOrigin(content, origin) }));
    if (parts.length > 1) void carry(String(parts.length));
    for (const part of parts) void carry(part);
  };
  const sendChange = (change: Change) => {
    const p = change.path.join('/');
    send(
      'd',
      'parts' in change ? { a: 'm', b: { p, d: change.parts } } : { a: 'd', b: { p, d: change.value } },
    );
  };
  const stopListening = (path: string) => {
    stops.get(path)?.();
    stops.delete(path);
  };
  const becomeUser = (id: string | null) => {
    userId = id;
    // Deleting from a Map while going through its keys is allowed: the rest are still visited.
    for (const path of stops.keys()) {
      if (mayRead(userId, path, database)) continue;
      stopListening(path);
      // the SDK cancels its listener, with "permission_denied"
      send('d', { a: 'c', b: { p: path } });
    }
  };

  const actions: Record<string, (body: Request['b']) => { s: string; d: unknown }> = {
    auth: ({ cred = '' }) => {
      // A token without a `sub` also signs out whoever was signed in, before the error is
      // returned.
      becomeUser(claimsOf(cred).sub ?? null);
      return userId
        ? ok({ auth: { uid: userId } })
        : { s: 'invalid_token', d: 'Could not parse auth token.' };
    },
    unauth: () => {
      becomeUser(null);
      return ok();
    },
    q: ({ p = '/', h: heldHash }) => {
      if (!mayRead(userId, p, database)) return DENIED;
      // Asking again for a path replaces its listener; otherwise the old one would run on with
      // nothing left to stop it.
      stopListening(p);
      stops.set(p, database.listen(p, sendChange));
      const value = database.read(p);
      // Hashed after `withOrigin`, the form in which the value is sent.
      const isHeld = heldHash && heldHash === hashOf(withOrigin(value, origin));
      if (!isHeld) sendChange({ path: partsOf(p), value });
      return ok();
    },
    n: ({ p = '/' }) => {
      stopListening(p);
      return ok();
    },
    g: ({ p = '/' }) => (mayRead(userId, p, database) ? ok(database.read(p)) : DENIED),
    // the app only reads: bids and the like go through the back office
    p: () => DENIED,
    m: () => DENIED,
  };

  send('c', { t: 'h', d: { ts: Date.now(), v: '5', h: request.headers.host, s: 'sandbox' } });
  socket.on('message', ({ data }: { data: string }) => {
    if (data === '0') return; // keeps the connection alive
    const { t: type, d: asked } = JSON.parse(data) as { t: string; d: Request };
    // An unknown action is answered with ok. A `q` has passed its value to `send` by now, ahead of
    // this reply.
    if (type === 'd') send('d', { r: asked.r, b: actions[asked.a]?.(asked.b) ?? ok() });
  });
  stream.on('close', () => stops.forEach(stop => stop()));
}

/** By whole letters: half an emoji cannot be sent. */
const partsOfMessage = (text: string) => text.match(new RegExp(`.{1,${LONGEST_PART}}`, 'gsu')) ?? [];

const ok = (value: unknown = {}) => ({ s: 'ok', d: value });
const DENIED = { s: 'permission_denied', d: 'Permission denied' };
