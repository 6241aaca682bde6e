/*
 * Holds the open response of each listener in a set and writes every payload to all of them as one
 * event. A listener leaves the set when its connection closes.
 */
import type { ServerResponse } from 'node:http';

export type PushStream = ReturnType<typeof makePushStream>;

/** Server-sent events to everybody who listens at /sandbox/push. */
export function makePushStream() {
  const listeners = new Set<ServerResponse>();
  return {
    listen(response: ServerResponse) {
      response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
      // A line that starts with a colon is a comment to the browser; writing it sends the headers
      // at once.
      response.write(': listening\n\n');
      listeners.add(response);
      response.on('close', () => listeners.delete(response));
    },
    send(payload: unknown) {
      // `JSON.stringify` leaves no raw line breaks, so the payload fits one data line; the blank
      // line ends the event.
      for (const listener of listeners) listener.write(`data: ${JSON.stringify(payload)}\n\n`);
      return listeners.size;
    },
  };
}
