const PART = 16_384;
const STEP = 100;

/** A database with a clock of its own, and the line to it. For fake timers, before the SDK is loaded. */
export function fakeLine(values: Record<string, unknown>) {
  const sockets = new Set<Socket>();
  const line = {
    values,
    /** In bytes a second; at 0 it stays open and brings nothing. */
    speed: Infinity,
    /** Milliseconds until the database answers. */
    delay: 0,
    /** How often it was opened. */
    opened: 0,
    /** How far the database's clock is ahead of `performance.now()`. */
    clock: Date.now() - performance.now(),
    cut: () => sockets.forEach(socket => socket.onclose()),
  };

  class Socket {
    onopen = () => {};
    onclose = () => {};
    onmessage = (_: { data: string }) => {};
    coming: string[] = [];
    arrived = 0;
    pump = setInterval(() => this.carry(), STEP);

    constructor() {
      line.opened += 1;
      sockets.add(this);
      this.bring('c', { t: 'h', d: { ts: performance.now() + line.clock, v: '5', h: 'database', s: '1' } });
    }
    close() {
      clearInterval(this.pump);
      sockets.delete(this);
    }
    send(text: string) {
      if (line.delay) setTimeout(() => this.answer(text), line.delay);
      else this.answer(text);
    }
    answer(text: string) {
      const { t: type, d: asked } = JSON.parse(text);
      if (type !== 'd') return;
      const path = asked.b.p?.slice(1);
      if (asked.a === 'q') this.bring('d', { a: 'd', b: { p: path, d: line.values[path] ?? null } });
      this.bring('d', { r: asked.r, b: { s: 'ok', d: null } });
    }
    bring(type: string, content: object) {
      const parts = JSON.stringify({ t: type, d: content }).match(new RegExp(`.{1,${PART}}`, 'g'))!;
      this.coming.push(...(parts.length > 1 ? [String(parts.length)] : []), ...parts);
    }
    carry() {
      this.arrived = this.coming.length ? this.arrived + (line.speed * STEP) / 1000 : 0;
      while (this.coming.length && this.arrived >= this.coming[0]!.length) {
        const data = this.coming.shift()!;
        this.arrived -= data.length;
        this.onmessage({ data });
      }
    }
  }
  Object.assign(globalThis, { WebSocket: Socket });
  return line;
}
