/*
 * Checks the search for leads and the streaming of call recordings through a running sandbox. Both
 * tests share one sandbox and one dealer's token, set up once; they only read, so neither depends
 * on the other.
 */
import { openSandbox } from '../testClient';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
let access: string;
beforeAll(async () => {
  sandbox = await openSandbox();
  access = (await sandbox.signIn('dealer@sandbox.example')).access!;
});
afterAll(() => sandbox.close());

type Hit = { _source: Record<string, string> };

test('the pages of a search hold each of its leads once, in the asked order', async () => {
  const ask = sandbox.as(access);
  expect((await ask('/dealer/v1/leads/lpv/')).total).toBeGreaterThan(1000);

  const leads: Hit['_source'][] = [];
  // This stands in for a page before the first answer: it gives the loop its starting address, and
  // its total is overwritten by the first request.
  let page = {
    next: '/dealer/v1/leads/lpv/?limit=10&sort_by=created_asc&make=nissan&make=kia&leadtype=is_sms_lead',
    total: 0,
    leads: [] as Hit[],
  };
  while (page.next) {
    page = await ask(page.next);
    leads.push(...page.leads.map(({ _source }) => _source));
  }
  expect(page.total).toBeGreaterThan(10);
  // A set drops repeats, so a lead skipped between two pages would leave it smaller than the
  // total.
  expect(new Set(leads.map(lead => lead.lead_id)).size).toBe(page.total);
  expect(new Set(leads.map(lead => `${lead.car_make} ${lead.is_sms_lead}`))).toEqual(
    new Set(['Nissan 1', 'Kia 1']),
  );
  // The sorted copy matters: sort works in place, and without the spread the list would be
  // compared with itself.
  const dates = leads.map(lead => lead.date_sent);
  expect(dates).toEqual([...dates].sort());
});

test('a recording goes only to its own dealer, whole or in pieces', async () => {
  const { data } = await sandbox.as(access)('/dealer/v2/leads/calltrackings/?limit=20&offset=0');
  const path = `/dealer/v1/leads/calltrackings/${data[0].recording.split('/').at(-2)}/stream/`;
  const stranger = (await sandbox.signIn('credits@sandbox.example')).access!;

  expect((await sandbox.ask(path)).status).toBe(401);
  expect((await sandbox.ask(path, { headers: { 'x-access-token': stranger } })).status).toBe(404);
  // Both ends of a byte range count, so 8-11 is four bytes. In a WAV file they hold the word WAVE,
  // after RIFF and the size.
  const piece = await sandbox.ask(path, { headers: { 'x-access-token': access, range: 'bytes=8-11' } });
  expect([piece.status, await piece.text()]).toEqual([206, 'WAVE']);
});
