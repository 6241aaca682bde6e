import type { Duplex } from 'node:stream';

export type Connections = ReturnType<typeof makeConnections>;

/**
 * The connections to the realtime database, so that they can be cut as a tunnel cuts them. New ones are kept waiting
 * meanwhile, not refused: a browser's SDK would go over to long polling, which the sandbox does not speak.
 */
export function makeConnections() {
  const open = new Set<Duplex>();
  const waiting: (() => void)[] = [];
  let mending: ReturnType<typeof setTimeout> | undefined;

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
    mend,
  };
}
