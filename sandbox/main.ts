import { startSandbox } from './server';
import { PASSWORD } from './world/people';

const { PORT, WEB_PORT, PREVIEW_DIR, WEB_DIR, SANDBOX_DELAY_MS } = process.env;
const number = (text: string | undefined) => (text ? Number(text) : undefined);

async function main() {
  const sandbox = await startSandbox({
    port: number(PORT),
    webPort: number(WEB_PORT),
    previewDir: PREVIEW_DIR,
    webDir: WEB_DIR,
    delayMs: number(SANDBOX_DELAY_MS),
  });
  console.log(`Phone preview and calls  http://127.0.0.1:${sandbox.port}`);
  console.log(`Web build                http://127.0.0.1:${sandbox.webPort}`);
  console.log(`Sign in as dealer@sandbox.example, password ${PASSWORD}`);
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => void sandbox.close().then(() => process.exit(0)));
  }
}

void main();
