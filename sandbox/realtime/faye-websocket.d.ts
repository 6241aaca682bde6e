/**
 * Types for the part of the faye-websocket package in use: a server socket made from an upgrade
 * request, and a client.
 */
declare module 'faye-websocket' {
  import type { IncomingMessage } from 'node:http';
  import type { Duplex } from 'node:stream';

  export default class WebSocket {
    /**
     * `head` is what Node had already read past the upgrade request.
     */
    constructor(request: IncomingMessage, socket: Duplex, head: Buffer);
    static isWebSocket(request: IncomingMessage): boolean;
    static Client: typeof globalThis.WebSocket;
    send(text: string): void;
    close(): void;
    on(event: 'message', listener: (event: { data: string }) => void): void;
    on(event: 'close', listener: () => void): void;
  }
}
