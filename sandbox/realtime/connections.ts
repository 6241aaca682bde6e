import type { Duplex } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';
import { SECOND } from '../world/dates';

export type Connections = ReturnType<typeof makeConnections>;

/**
 * The connections to the realtime database, so that they can be cut as a tunnel cuts them. New ones are kept waiting
 * meanwhile, not refused: a browser's SDK would go over to long polling, which the sandbox does not speak.
 */
export function makeConnections() {
  const open = new Set<Duplex>();
  const waiting: (() => void)[] = [];
  let mending: ReturnType<typeof setTimeout> | undefined;
  let speed = Infinity;

  const mend = () => {
    clearTimeout(mending);
    mending = undefined;
    for (const enter of waiting.splice(0)) enter();
  };

  return {
    admit(stream: Duplex, serve: () => void) {
      stream.on('error', () => stream.destroy());
      stream.on('close', () => open.delete(stream));
      const enter = () => {
        // Whoever was kept waiting may have hung up, without the stream being destroyed.
        if (!stream.readable) return void stream.destroy();
        open.add(stream);
        serve();
      };
      if (mending) waiting.push(enter);
      else enter();
    },
    cut(forMs: number) {
      open.forEach(stream => stream.destroy());
      clearTimeout(mending);
      mending = setTimeout(mend, forMs);
    },
    /** Those that are open stay so and bring nothing, as after a phone has slept. New ones work. */
    silence(forMs: number) {
      const silent = [...open];
      for (const stream of silent) stream.cork();
      setTimeout(() => silent.forEach(stream => stream.uncork()), forMs).unref();
    },
    /** From now on each connection carries so many bytes a second, as in a weak network. */
    slowDown(bytesPerSecond: number) {
      speed = bytesPerSecond;
    },
    /** Sends one text after the other, as fast as the network is. */
    inItsTime(send: (text: string) => void) {
      const queue: string[] = [];
      return async (text: string) => {
        if (queue.push(text) > 1) return;
        for (let next; (next = queue[0]) !== undefined; queue.shift()) {
          if (speed < Infinity) await wait((next.length / speed) * SECOND, undefined, { ref: false });
          send(next);
        }
      };
    },
    mend,
  };
}
