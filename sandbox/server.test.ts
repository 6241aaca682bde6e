/*
 * Drives a running sandbox over HTTP and checks its controls: planned faults, the record of
 * requests, and what the second port allows. The tests share one sandbox, so a reset before each
 * keeps them apart. Calls under `/sandbox/` are not recorded themselves, so the record holds just
 * what a test sent.
 */
import { openSandbox } from './testClient';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
beforeAll(async () => (sandbox = await openSandbox()));
afterAll(() => sandbox.close());
beforeEach(() => sandbox.read('/sandbox/reset', { method: 'POST' }));

const TENANT = '/current/public_details';
const plan = (fault: object) => sandbox.read('/sandbox/faults', { json: fault });

test('faults hit the requests that they name, as often as they say, and end with a reset', async () => {
  const statuses = async (count: number) => {
    const answers = [];
    // One at a time, as the fault counts requests in the order in which they come.
    for (let i = 0; i < count; i++) answers.push((await sandbox.ask(TENANT)).status);
    return answers;
  };
  await plan({ path: '/current/', method: 'GET', skip: 1, times: 2, status: 500, text: '<h1>Oops</h1>' });
  // Names none of the calls below, so it must not show in the four answers: one skipped, two
  // failed, and one after the first fault is used up.
  await plan({ path: '/somewhere/else/', status: 400 });
  expect(await statuses(4)).toEqual([200, 500, 500, 200]);

  await plan({ path: TENANT, drop: true });
  await expect(sandbox.ask(TENANT)).rejects.toThrow('fetch failed');

  await plan({ path: TENANT, delayMs: 80 });
  const began = Date.now();
  expect(await sandbox.read(TENANT)).toHaveProperty('tenant');
  // Five milliseconds of slack, as the timer and the clock may round differently.
  expect(Date.now() - began).toBeGreaterThanOrEqual(75);

  await plan({ path: TENANT, times: 9, status: 503 });
  // All nine uses are still open here, so without the reset the next answer would be 503.
  await sandbox.read('/sandbox/reset', { method: 'POST' });
  expect(await statuses(1)).toEqual([200]);
});

test('the record shows what was sent, forms field by field, and files by their address', async () => {
  const form = new FormData();
  form.append('document_type', 'EF');
  form.append('document', new Blob(['picture'], { type: 'image/jpeg' }), 'EF.jpeg');
  await sandbox.ask('/dealer/v1/attach-document/?a=1&b=2&b=3', { form, headers: { 'X-Sent-By': 'test' } });

  const [{ headers, at, ...entry }] = await sandbox.read('/sandbox/requests');
  // `size` is the seven bytes of "picture", and the repeated `b` becomes a list.
  expect(entry).toEqual({
    method: 'POST',
    path: '/dealer/v1/attach-document/',
    query: { a: '1', b: ['2', '3'] },
    body: {
      document_type: 'EF',
      document: { name: 'EF.jpeg', type: 'image/jpeg', size: 7, href: '/files/1/EF.jpeg' },
    },
    status: 401,
  });
  expect(headers['x-sent-by']).toBe('test');
  expect(await (await sandbox.ask(entry.body.document.href)).text()).toBe('picture');
});

test('the web build may read the flags on its own port, but not change the world there', async () => {
  const web = `http://127.0.0.1:${sandbox.webPort}/sandbox`;
  expect(await sandbox.read(`${web}/flags`)).toHaveProperty('new_leads_feature', 'enabled');
  expect((await sandbox.ask(`${web}/reset`, { method: 'POST' })).status).toBe(404);
});
