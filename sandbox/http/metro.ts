import type { IncomingMessage } from 'node:http';
import { connect } from 'node:net';
import type { Duplex } from 'node:stream';
import { answer } from './answer';

/**
 * An edit of the sandbox starts it anew, which cuts the socket that brings the app's own edits. The page loads again then:
 * nothing that it shows is in the new world.
 */
const FOLLOW_SANDBOX = `
  new WebSocket('ws://' + location.host + '/message').onclose = function wait() {
    fetch('/sandbox/flags').then(() => location.reload(), () => setTimeout(wait, 200));
  };`;

/**
 * What the development server has at this address. The app gets it from the sandbox's own port, as it gets a build, so
 * that it finds its back end and may look into the pages that it opens. One server does for both ports: the page says
 * which system the app behaves for.
 */
export async function fromMetro(metro: string, address: string, deviceOS: string) {
  const reply = await fetch(metro + address, { headers: { 'expo-platform': 'web' } });
  const type = reply.headers.get('content-type') ?? 'application/octet-stream';
  if (!type.includes('html')) {
    return answer({
      status: reply.status,
      bytes: new Uint8Array(await reply.arrayBuffer()),
      headers: { 'content-type': type },
    });
  }
  const script = `globalThis.process = { env: { EXPO_PUBLIC_DEVICE_OS: '${deviceOS}' } };${FOLLOW_SANDBOX}`;
  return answer({ html: (await reply.text()).replace('</head>', `<script>${script}</script></head>`) });
}

/** Joins a page to the development server's socket, by which edits arrive. */
export function passOn({ url, headers }: IncomingMessage, stream: Duplex, metro: string) {
  const { hostname, port, host, origin } = new URL(metro);
  const lines = Object.entries({ ...headers, host, origin }).map(([name, value]) => `${name}: ${value}\r\n`);
  const server = connect(Number(port), hostname);
  server.write(`GET ${url} HTTP/1.1\r\n${lines.join('')}\r\n`);
  server.on('error', () => stream.destroy());
  stream.on('error', () => server.destroy()).on('close', () => server.destroy());
  stream.pipe(server).pipe(stream);
}
