/*
 * Starts the sandbox with settings from the environment, prints its two addresses and the accounts
 * to sign in with, and closes it on a stop signal.
 */
import { startSandbox } from './server';
import { makePeople, PASSWORD } from './world/people';

const { PORT, WEB_PORT, PREVIEW_DIR, WEB_DIR, METRO, SANDBOX_DELAY_MS, SANDBOX_RIVALS } = process.env;
/**
 * Unset and empty both give undefined, which leaves the choice to `startSandbox`; "0" is kept as
 * the number 0.
 */
const number = (text: string | undefined) => (text ? Number(text) : undefined);

async function main() {
  const sandbox = await startSandbox({
    port: number(PORT),
    webPort: number(WEB_PORT),
    previewDir: PREVIEW_DIR,
    webDir: WEB_DIR,
    metro: METRO,
    delayMs: number(SANDBOX_DELAY_MS),
    rivals: SANDBOX_RIVALS !== '0',
  });
  console.log(`
Phone preview  http://127.0.0.1:${sandbox.port}
Web build      http://127.0.0.1:${sandbox.webPort}

Every password is "${PASSWORD}".`);
  for (const { email, about } of makePeople(Date.now()).people) console.log(`  ${email.padEnd(28)}${about}`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    // The handler runs once per signal, so if closing hangs, a second Ctrl+C ends the process at
    // once.
    process.once(signal, () => void sandbox.close().then(() => process.exit(0)));
  }
}

main().catch((failure: NodeJS.ErrnoException & { port?: number }) => {
  // A failed listen carries the port in the error, which tells the user which of the two to
  // change.
  const isTaken = failure.code === 'EADDRINUSE';
  console.error(isTaken ? `Port ${failure.port} is taken. Set PORT and WEB_PORT to free ones.` : failure);
  process.exit(1);
});
