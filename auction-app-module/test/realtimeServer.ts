/*
 * Serves sign-on requests over HTTP and, once a connection is upgraded, the database's frames over
 * a websocket, all on one local port. A request to listen stores a callback under its path and
 * sends the starting value at once; `write` finds that callback later and sends through it. The
 * table of callbacks belongs to the server and not to a connection.
 */
import WebSocket from 'faye-websocket';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

interface Frame {
  d?: { r: number; a: string; b: { p?: string } };
}

export interface RealtimeServer {
  origin: string;
  /** Changes a path and tells whoever listens to it. */
  write: (path: string, value: unknown) => void;
  /** The paths that are listened to at the moment. */
  listened: () => string[];
  close: () => void;
}

/**
 * The least of a realtime database: accounts with the password "right", and listeners on whole paths. Its clock may be
 * so many milliseconds ahead of this one.
 */
export async function startRealtimeServer(
  values: Record<string, unknown>,
  ahead = 0,
): Promise<RealtimeServer> {
  // Keyed by the path without its leading slash, so `write` needs the same form. A path holds one
  // callback, the latest.
  const listeners = new Map<string, (value: unknown) => void>();
  const server: Server = createServer((request, response) => {
    let text = '';
    request.on('data', part => (text += part));
    request.on('end', () => {
      const body = JSON.parse(text || '{}') as { email?: string; password?: string; idToken?: string };
      response.setHeader('content-type', 'application/json');
      // A lookup brings a token and no password, so it has to be answered before the password is
      // checked. The email comes from the token's middle part, where `tokenOf` put it.
      if (request.url!.includes('accounts:lookup')) {
        const { email } = JSON.parse(Buffer.from(body.idToken!.split('.')[1]!, 'base64url').toString());
        return response.end(JSON.stringify({ users: [{ localId: email, email }] }));
      }
      if (body.password !== 'right') {
        response.statusCode = 400;
        return response.end(JSON.stringify({ error: { code: 400, message: 'EMAIL_NOT_FOUND' } }));
      }
      const { email } = body;
      response.end(
        JSON.stringify({
          idToken: tokenOf(email!),
          refreshToken: 'r',
          expiresIn: '3600',
          localId: email,
          email,
        }),
      );
    });
  });

  server.on('upgrade', (request, socket, head) => {
    const client = new WebSocket(request, socket, head);
    const send = (frame: unknown) => client.send(JSON.stringify(frame));
    const host = request.headers.host;
    // The greeting goes out before any answer. The client works out its clock's offset from `ts`,
    // which is how `ahead` takes effect.
    send({ t: 'c', d: { t: 'h', d: { ts: Date.now() + ahead, v: '5', h: host, s: 'session' } } });
    client.on('message', ({ data }) => {
      // A bare "0" only keeps the connection alive and gets no answer.
      const { d: asked } = (data === '0' ? {} : JSON.parse(data)) as Frame;
      if (!asked) return;
      const path = asked.b.p?.replace(/^\//, '') ?? '';
      if (asked.a === 'q') {
        listeners.set(path, value => send({ t: 'd', d: { a: 'd', b: { p: path, d: value } } }));
        // A path without a starting value is sent as null, which is how the database says that
        // nothing is there.
        listeners.get(path)!(values[path] ?? null);
      }
      if (asked.a === 'n') listeners.delete(path);
      // Repeats the request's number, by which the client matches the answer to what it asked.
      send({ t: 'd', d: { r: asked.r, b: { s: 'ok', d: {} } } });
    });
  });

  // Port 0 lets the system choose a free one, so `origin` can be read only after listening has
  // begun.
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  return {
    origin: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    write: (path, value) => listeners.get(path)?.(value),
    listened: () => [...listeners.keys()],
    close: () => {
      server.closeAllConnections();
      server.close();
    },
  };
}

function tokenOf(email: string) {
  const part = (content: object) => Buffer.from(JSON.stringify(content)).toString('base64url');
  const now = Math.floor(Date.now() / 1000);
  // Three parts joined by dots, as in any JSON Web Token, with a filler for the signature. The
  // times are in whole seconds and span one hour.
  return `${part({ alg: 'none' })}.${part({ sub: email, user_id: email, email, iat: now, exp: now + 3600 })}.x`;
}
