/*
 * Walks a dealer over HTTP through placing an ad and editing it, and checks through the listing
 * endpoint that both reach the stored data. The steps build on each other: the token opens the
 * flow, the reply to it gives the cookie that the form posts carry, and the address for the edit
 * comes from the listing just placed.
 */
import { formOf, openSandbox } from '../testClient';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
beforeAll(async () => (sandbox = await openSandbox()));
afterAll(() => sandbox.close());

test('an ad that the web pages place and edit shows in the list', async () => {
  const { access, temporary } = await sandbox.signIn('dealer@sandbox.example');
  const list = () => sandbox.as(access!)('/dealer/v2/listing/?limit=10&sort_by=updated_desc');
  const { total_count } = (await list())._meta;

  const entry = await sandbox.ask(`/en/postrix/place-an-ad/?token=${temporary}`);
  expect(entry.headers.get('location')).toBe('/en/place-an-ad/pick-a-category/');
  // Just the name and value go back, without Path and SameSite, as a browser sends a cookie.
  const headers = { cookie: entry.headers.get('set-cookie')!.split(';')[0]! };
  const send = async (path: string, fields: Record<string, string>) =>
    (await sandbox.ask(path, { headers, form: formOf(fields) })).headers.get('location');

  const car = { model: '1201', year: '2024', kilometers: '12500', colour: 'white' };
  const form = '/en/place-an-ad/motors/used-cars/new/';
  // 9,000,000 is above the limit of 1,500,000, so no ad may come of it: the count below rises by
  // one, not two.
  expect(await send(form, { ...car, price: '9000000' })).toContain('out-of-capped-credits');
  expect(await send(form, { ...car, price: '315000' })).toContain('/complete/');
  const placed = await list();
  expect(placed._meta.total_count).toBe(total_count + 1);
  expect(placed.listings[0]).toMatchObject({ model: 'Land Cruiser', price: 315000, status: 'live' });

  const path = new URL(placed.listings[0].edit_url).pathname;
  expect(await send(path, { kilometers: '13000', price: '299000' })).toContain('/edit_complete/');
  expect((await list()).listings[0]).toMatchObject({ kilometers: 13000, price: 299000 });
});
