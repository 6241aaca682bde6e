import WebSocket from 'faye-websocket';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Duplex } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';
import { advance } from './auctions/clock';
import { publish } from './auctions/nodes';
import { routes } from './calls';
import { answerInstead } from './faults';
import { refuse } from './http/answer';
import { fileAnswer } from './http/files';
import { fromMetro, passOn } from './http/metro';
import { type CallRequest, readRequest } from './http/request';
import { answerMissing, findCall } from './http/route';
import { allowLoopback, send } from './http/send';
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
  /** Address of the development server, which then serves the app in place of both folders. */
  metro?: string;
  /** How long every call takes. */
  delayMs?: number;
  /** Whether simulated bidders bid and sellers answer. Auctions start and end without them too. */
  rivals?: boolean;
};

export type Sandbox = { port: number; webPort: number; close(): Promise<void> };

type Site = { folder?: string; metro?: string; deviceOS: string; delayMs: number; hasControls: boolean };

/** How often the auction house looks at the clock. */
const TICK_MS = 200;

/** The whole back end in this process: two ports, one world behind them. */
export async function startSandbox(options: SandboxOptions = {}): Promise<Sandbox> {
  const { port = 8080, webPort = 8090, previewDir, webDir, metro, delayMs = 60, rivals = true } = options;
  const world = makeWorld();
  const sockets = new Set<Duplex>();

  const open = async (wanted: number, site: Site) => {
    const server = createServer((incoming, outgoing) => void respond(incoming, outgoing, world, site));
    // Callers end their own connections. On a busy machine, one that is ended here as idle may just have got a request.
    server.keepAliveTimeout = 0;
    server.on('upgrade', (request: IncomingMessage, stream: Duplex, head: Buffer) => {
      sockets.add(stream);
      stream.on('close', () => sockets.delete(stream));
      if (metro && !request.url?.startsWith('/.ws')) passOn(request, stream, metro);
      else if (!WebSocket.isWebSocket(request)) stream.destroy();
      else {
        const { connections, realtime } = world;
        connections.admit(stream, () => serveRealtime(request, stream, head, realtime, connections));
      }
    });
    await listen(server, wanted);
    return server;
  };
  const preview = await open(port, {
    folder: previewDir,
    metro,
    deviceOS: 'android',
    delayMs,
    hasControls: true,
  });
  const web = await open(webPort, {
    folder: webDir,
    metro,
    deviceOS: 'web',
    delayMs,
    hasControls: false,
  }).catch(async failure => {
    await stop(preview);
    throw failure;
  });

  const clock = setInterval(() => {
    for (const auction of advance(world.house, Date.now(), { rivals })) publish(world.realtime, auction);
  }, TICK_MS);

  return {
    port: portOf(preview),
    webPort: portOf(web),
    async close() {
      clearInterval(clock);
      sockets.forEach(socket => socket.destroy());
      world.connections.mend(); // ends the timer of a cut
      await Promise.all([stop(preview), stop(web)]);
    },
  };
}

const listen = (server: Server, port: number) =>
  new Promise<void>((done, fail) => server.once('error', fail).listen(port, '127.0.0.1', done));

const portOf = (server: Server) => (server.address() as AddressInfo).port;

const stop = (server: Server) =>
  new Promise<void>(done => {
    server.close(() => done());
    server.closeAllConnections();
  });

async function respond(incoming: IncomingMessage, outgoing: ServerResponse, world: World, site: Site) {
  try {
    allowLoopback(incoming, outgoing);
    if (incoming.method === 'OPTIONS') outgoing.writeHead(204).end();
    else await serve(await readRequest(incoming, world.keepFile), outgoing, world, site);
  } catch (failure) {
    // the caller has gone, or sent what no client of the app sends
    if (!outgoing.headersSent) send(outgoing, refuse(400, { error: String(failure) }));
  }
}

async function serve(request: CallRequest, outgoing: ServerResponse, world: World, site: Site) {
  const { method, path } = request;
  const call = findCall(routes, request);
  const result = () => (call ? call(world) : answerMissing(request));
  if (path.startsWith('/sandbox/')) {
    // pages of the web build may read the flags and listen; changing the world goes through the first port
    if (!site.hasControls && method !== 'GET')
      return send(outgoing, refuse(404, { error: 'Use the other port.' }));
    if (method === 'GET' && path === '/sandbox/push') return world.push.listen(outgoing);
    return send(outgoing, await result());
  }
  const file = call ? null : await appFile(request, site);
  if (file) return send(outgoing, file);

  const entry = world.record(request);
  const fault = world.faults.take(request);
  const done = fault?.done ? await result() : undefined;
  if (fault?.held) await world.faults.untilReleased();
  // a late answer keeps no closed sandbox running
  await wait(fault?.delayMs ?? site.delayMs, undefined, { ref: false });
  if (fault?.drop) return void outgoing.destroy();
  const answer = (fault && answerInstead(fault)) ?? done ?? (await result());
  entry.status = answer.parts.status ?? 200;
  send(outgoing, answer);
}

const CALL_ROOTS = new Set(routes.map(({ path }) => path.split('/')[1]));

/** A file of the app; its page for every other address, unless that is a call which the sandbox lacks. */
async function appFile({ method, path, query }: CallRequest, { folder, metro, deviceOS }: Site) {
  if (method !== 'GET') return null;
  const isCall = CALL_ROOTS.has(path.split('/')[1]);
  if (metro) return isCall ? null : fromMetro(metro, `${path}?${query}`, deviceOS);
  if (!folder) return null;
  const file = path === '/' ? null : await fileAnswer(folder, path);
  return file ?? (isCall || /\.\w+$/.test(path) ? null : fileAnswer(folder, 'index.html'));
}
