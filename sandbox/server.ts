import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Duplex } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';
import { resolve } from 'node:path';
import WebSocket from 'faye-websocket';
import { routes } from './calls';
import { fileAnswer } from './http/files';
import { readRequest, type CallRequest } from './http/request';
import { Answer, answer, refuse } from './http/route';
import { serveRealtime } from './realtime/socket';
import { makeWorld, type World } from './world';

export type SandboxOptions = {
  /** 0 takes a free one. */
  port?: number;
  webPort?: number;
  /** Folder of the phone preview's built files, served at the first port. */
  previewDir?: string;
  /** Folder of the web build, served at the second one. */
  webDir?: string;
  /** How long every call takes. */
  delayMs?: number;
};

export type Sandbox = { port: number; webPort: number; close(): Promise<void> };

/** The whole back end in this process: two ports, one world behind them. */
export async function startSandbox(options: SandboxOptions = {}): Promise<Sandbox> {
  const { port = 8080, webPort = 8081, previewDir, webDir, delayMs = 60 } = options;
  const world = makeWorld();
  const sockets = new Set<Duplex>();

  const open = async (wanted: number, site: Site) => {
    const server = createServer((incoming, outgoing) => void serve(incoming, outgoing, world, site));
    server.on('upgrade', (request: IncomingMessage, stream: Duplex, head: Buffer) => {
      if (!WebSocket.isWebSocket(request)) return stream.destroy();
      sockets.add(stream);
      stream.on('close', () => sockets.delete(stream));
      serveRealtime(request, stream, head, world.realtime);
    });
    await listen(server, wanted);
    return server;
  };
  const preview = await open(port, { folder: previewDir, delayMs, controls: true });
  const web = await open(webPort, { folder: webDir, delayMs, controls: false });

  return {
    port: portOf(preview),
    webPort: portOf(web),
    async close() {
      world.push.close();
      sockets.forEach(socket => socket.destroy());
      await Promise.all([preview, web].map(stop));
    },
  };
}

type Site = { folder?: string; delayMs: number; controls: boolean };

const listen = (server: Server, port: number) =>
  new Promise<void>((done, fail) => server.once('error', fail).listen(port, '127.0.0.1', done));

const portOf = (server: Server) => (server.address() as AddressInfo).port;

const stop = (server: Server) =>
  new Promise<void>(done => {
    server.close(() => done());
    server.closeAllConnections();
  });

async function serve(incoming: IncomingMessage, outgoing: ServerResponse, world: World, site: Site) {
  allowLoopback(incoming, outgoing);
  if (incoming.method === 'OPTIONS') return outgoing.writeHead(204).end();
  const request = await readRequest(incoming, world.keepFile);
  const isControl = request.path.startsWith('/sandbox/');
  if (request.path === '/sandbox/push' && request.method === 'GET') return world.push.add(outgoing);
  if (isControl) {
    // the web build's port lets its page read the flags, and nothing more
    const open = site.controls || request.method === 'GET';
    return send(
      outgoing,
      open ? await handle(request, world) : refuse(404, { error: 'controls are on the other port' }),
    );
  }

  const file = await staticFile(request, site.folder);
  if (file) return send(outgoing, file);

  const entry = world.record(request);
  const fault = world.faults.take(request);
  await wait(fault?.delayMs ?? site.delayMs);
  if (fault?.drop) return outgoing.destroy();
  const isReplaced = fault && (fault.status ?? fault.body ?? fault.text) !== undefined;
  const result = isReplaced
    ? answer({
        status: fault.status,
        ...(fault.text === undefined ? { json: fault.body } : { html: fault.text }),
      })
    : await handle(request, world);
  entry.status = result.parts.status ?? 200;
  send(outgoing, result);
}

async function handle(request: CallRequest, world: World): Promise<Answer> {
  for (const route of routes) {
    const params = route.method === request.method ? route.match(request.path) : null;
    if (!params) continue;
    try {
      const result = await route.handle({ ...request, params }, world);
      return result instanceof Answer ? result : answer({ json: result });
    } catch (thrown) {
      if (thrown instanceof Answer) return thrown;
      console.error(`${request.method} ${request.path} failed`, thrown);
      return refuse(500, { error: String(thrown) });
    }
  }
  console.warn(`The sandbox has no call ${request.method} ${request.path}`);
  return refuse(404, { error: `The sandbox has no call ${request.method} ${request.path}` });
}

const FIRST_PARTS = new Set(routes.map(({ path }) => path.split('/')[1]));

/** Pictures, the built app, and its page for every address that is neither a call nor a file. */
async function staticFile({ method, path }: CallRequest, folder: string | undefined) {
  if (method !== 'GET' && method !== 'HEAD') return null;
  if (path.startsWith('/pictures/')) return fileAnswer(resolve(__dirname), path, 3600);
  if (!folder) return null;
  const file = path === '/' ? null : await fileAnswer(folder, path);
  if (file) return file;
  const isPage = !/\.\w+$/.test(path) && !FIRST_PARTS.has(path.split('/')[1]!);
  return isPage ? fileAnswer(folder, '/index.html') : null;
}

function send(outgoing: ServerResponse, { parts }: Answer) {
  const { status = 200, headers, json, html, bytes } = parts;
  const [type, content] =
    bytes !== undefined
      ? ['application/octet-stream', bytes]
      : html !== undefined
        ? ['text/html; charset=utf-8', html]
        : json !== undefined
          ? ['application/json', JSON.stringify(json)]
          : ['', ''];
  outgoing.writeHead(status, { ...(type && { 'content-type': type }), ...headers });
  outgoing.end(content);
}

/** A development server on another port of this machine may call, and read the auction's session headers. */
function allowLoopback({ headers }: IncomingMessage, outgoing: ServerResponse) {
  const { origin } = headers;
  if (!origin || !/^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(origin)) return;
  outgoing.setHeader('access-control-allow-origin', origin);
  outgoing.setHeader('access-control-allow-credentials', 'true');
  outgoing.setHeader('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE');
  outgoing.setHeader('access-control-allow-headers', headers['access-control-request-headers'] ?? '*');
  outgoing.setHeader('access-control-expose-headers', 'access-token, client, uid');
  outgoing.setHeader('vary', 'origin');
}
