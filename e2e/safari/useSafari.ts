import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { after, before } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
import { type Sandbox, startSandbox } from '../../sandbox';
import { folderOf } from '../../scripts/build.mjs';
import type { SeenRequest } from '../support/app';
import { NOTIFICATIONS_ASKED, signIn, stored } from '../support/session';
import { until } from '../support/waiting';

/** An iPad's. */
const WINDOW = { x: 0, y: 0, width: 1180, height: 820 };

/** An element, as the driver hands it out and takes it back: its id is the only value. */
type Found = Record<string, string>;

const pathOf = (element: Found) => `/element/${Object.values(element)[0]}`;

/**
 * Gives a test file the web build in Safari's engine, with a back end of its own. Playwright cannot drive the engine of
 * Debian, so this speaks to its WebDriver.
 */
export function useSafari() {
  let sandbox: Sandbox;
  let driver: ChildProcess;
  let session = '';

  before(async () => {
    sandbox = await startSandbox({
      port: 0,
      webPort: 0,
      webDir: folderOf('web'),
      delayMs: 0,
      rivals: false,
    });
    const port = await freePort();
    driver = spawn('WebKitWebDriver', [`--port=${port}`], { stdio: 'ignore' });
    const address = `http://127.0.0.1:${port}`;
    await until(() => fetch(`${address}/status`).catch(() => false));
    session = `${address}/session`;
    const { sessionId } = (await tell('POST', '', { capabilities: {} })) as { sessionId: string };
    session += `/${sessionId}`;
    await tell('POST', '/window/rect', WINDOW);
  });
  after(async () => {
    await tell('DELETE', '').catch(() => {});
    driver?.kill();
    await sandbox?.close();
  });

  async function tell(method: string, path: string, body?: object): Promise<unknown> {
    const answer = await fetch(session + path, { method, body: body && JSON.stringify(body) });
    const { value } = (await answer.json()) as { value: unknown };
    if (!answer.ok) throw new Error(`${method} ${path}: ${JSON.stringify(value)}`);
    return value;
  }

  /** Runs a function in the page. It sees nothing but its inputs. */
  const run = <Inputs extends unknown[], Result>(work: (...inputs: Inputs) => Result, ...inputs: Inputs) =>
    tell('POST', '/execute/sync', {
      script: `return (${work}).apply(null, arguments)`,
      args: inputs,
    }) as Promise<Result>;

  /** Opens the app as it stands at its first start, signed in or not. */
  async function open(email?: string) {
    const origin = `http://127.0.0.1:${sandbox.webPort}`;
    // A page beside the app, which would store something of its own while it runs.
    await tell('POST', '/url', { url: `${origin}/sandbox/flags` });
    const keys: Record<string, string> = { [stored('@appLanguage')]: 'en', [NOTIFICATIONS_ASKED]: 'true' };
    if (email) Object.assign(keys, await signIn(`http://127.0.0.1:${sandbox.port}`, email));
    await run(values => {
      localStorage.clear();
      for (const [key, value] of Object.entries(values)) localStorage.setItem(key, value);
    }, keys);
    await tell('POST', '/url', { url: origin });
  }

  /** Waits for the first element in sight that has this test id, label or text. */
  async function find(name: string) {
    let found: Found | null = null;
    await until(async () => {
      found = await run(wanted => {
        const all = Array.from(document.querySelectorAll<HTMLElement>('body *'));
        const first = all.find(
          element =>
            element.checkVisibility() &&
            (element.dataset.testid === wanted ||
              element.ariaLabel === wanted ||
              (!element.childElementCount && element.textContent === wanted)),
        );
        return (first ?? null) as Found | null;
      }, name);
      return found;
    });
    return found!;
  }

  /** Taps what stands still. Whatever lies over it for a moment would take the tap in its place, so it is tried again. */
  async function tap(name: string) {
    await until(async () => {
      const element = await find(name);
      const place = () =>
        run(found => JSON.stringify((found as unknown as Element).getBoundingClientRect()), element);
      try {
        const before = await place();
        await wait(50);
        if (before !== (await place())) return false;
        await tell('POST', `${pathOf(element)}/click`, {});
        return true;
      } catch {
        return false;
      }
    });
  }

  async function type(name: string, text: string) {
    await tap(name);
    const field = (await tell('GET', '/element/active')) as Found;
    await tell('POST', `${pathOf(field)}/value`, { text });
  }

  /** Draws a line across an element. */
  async function drawOn(name: string) {
    const origin = await find(name);
    const move = (x: number, y: number) => ({ type: 'pointerMove', duration: 50, origin, x, y });
    const pen = [move(-80, 0), { type: 'pointerDown', button: 0 }, move(0, 20), move(80, -20)];
    const actions = [{ type: 'pointer', id: 'mouse', actions: [...pen, { type: 'pointerUp', button: 0 }] }];
    await tell('POST', '/actions', { actions });
  }

  /**
   * Hands a file to the chooser that a tap opens. The driver turns every chooser away: the page does not get to hear of
   * that, and finds the file in its field instead. A chooser that the browser refuses to open is never turned away.
   */
  async function choose(tapped: string, file: string) {
    await run(() => {
      addEventListener(
        'cancel',
        event => {
          event.stopImmediatePropagation();
          (event.target as HTMLElement).title = 'chooser';
        },
        { capture: true, once: true },
      );
    });
    await tap(tapped);
    let field: Found | null = null;
    await until(
      async () => (field = await run(() => document.querySelector('[title=chooser]') as Found | null)),
    );
    await tell('POST', `${pathOf(field!)}/value`, { text: file });
  }

  const sandboxAddress = (name: string) => `http://127.0.0.1:${sandbox.port}/sandbox/${name}`;
  const control = (name: string, body: object) =>
    fetch(sandboxAddress(name), { method: 'POST', body: JSON.stringify(body) });

  /** What the back end was asked at this path. */
  async function requests(path: string) {
    const seen = (await (await fetch(sandboxAddress('requests'))).json()) as SeenRequest[];
    return seen.filter(request => request.path === path);
  }

  return { open, find, tap, type, drawOn, choose, run, control, requests };
}

async function freePort() {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as { port: number };
  server.close();
  return port;
}
