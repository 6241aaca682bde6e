import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { chooseAgency } from './support/agencies';
import { byId, useApp } from './support/app';
import { reachRoute, stackOf } from './support/services';
import { stored } from './support/session';
import { atRest, becomes, until } from './support/waiting';

const { open, changeUser, control, requests, whileUnanswered } = useApp();

const DEALER = 'dealer@sandbox.example';
const DETAILS = '/dealer/v2/get-user-informations/';
const SIGN_ON = '/external/auction/auth';

const link = (to: string) => ({ gcm_webUrl: `ziredoded://${to}` });
const auction = (auctionId: unknown) => ({
  app_extra: { screenData: { gearloft_payload: { screen_name: 'AuctionDetail', auctionId } } },
});
const negotiation = (negotiationId: number) => ({
  gearloft_payload: JSON.stringify({ screen_name: 'NegotiationDetail', negotiationId }),
});

const onTab = (page: Page, tab: string) =>
  byId(page, `tab-${tab}`).and(page.locator('[aria-selected=true]')).waitFor();

/** Every kind of notification, with what shows that it has led to its screen. */
async function kindsFor(page: Page): Promise<[payload: object, arrives: () => Promise<unknown>][]> {
  await byId(page, 'tab-listings').click();
  await page
    .getByTestId(/^listings-ad-item-/)
    .first()
    .click();
  await reachRoute(page, 'Listing Details');
  const { listing_uuid } = (await stackOf(page)).at(-1)!.params as { listing_uuid: string };
  assert.ok(listing_uuid);

  return [
    [link('account'), () => onTab(page, 'account')],
    [
      link(`listingdetails?listing_uuid=${listing_uuid}`),
      () => reachRoute(page, 'Listing Details', { listing_uuid }),
    ],
    [link('leads/today?from=push'), () => onTab(page, 'LeadsScreen')],
    [link('creditsconsumption'), () => reachRoute(page, 'Credits Consumption History')],
    [auction(90401), () => reachRoute(page, 'AUCTION/OfferDetail', { auctionId: 90401 })],
    [negotiation(73071), () => reachRoute(page, 'NEGOTIATIONS_DETATL_SCREEN', { negotiationId: 73071 })],
    [link('AuctionTabs'), () => reachRoute(page, 'AUCTION/Tabs')],
    [
      link('Listings?status_type=rejected'),
      async () => {
        await onTab(page, 'listings');
        await until(async () =>
          (await requests('/dealer/v2/listing/?')).some(({ query }) =>
            Object.values(query).includes('rejected'),
          ),
        );
      },
    ],
  ];
}

test('a tap leads to its screen while the app runs, each from where the one before has left it', async () => {
  await control('faults', { path: SIGN_ON, status: 500, body: {} });
  const page = await open({ as: DEALER });
  await atRest(page);
  // The auctions need a sign-on that is late. Whoever has tapped must not be called away by it from what came next.
  await whileUnanswered({ path: SIGN_ON }, async () => {
    for (const [payload, arrives] of await kindsFor(page)) {
      await control('push', payload);
      await arrives();
    }
  });
  assert.equal((await stackOf(page)).length, 1);

  // An open sheet makes way.
  await byId(page, 'tab-account').click();
  await byId(page, 'logout-btn').click();
  await byId(page, 'logoutsheet-cancel-action-btn').waitFor();
  await control('push', auction(90401));
  await reachRoute(page, 'AUCTION/OfferDetail', { auctionId: 90401 });
  assert.equal(await byId(page, 'logoutsheet-cancel-action-btn').count(), 0);

  await control('push', auction('../users/4187'));
  await control('push', auction(90452));
  await reachRoute(page, 'AUCTION/OfferDetail', { auctionId: 90452 });
  assert.equal((await stackOf(page)).length, 3);
});

/** Starts the app anew, with the tap coming before the session is known. */
async function startBy(page: Page, payload: object) {
  let release = () => {};
  const held = new Promise<void>(resolve => (release = resolve));
  await page.route(`**${DETAILS}`, route => held.then(() => route.continue()), { times: 1 });
  await page.reload();
  await until(async () => {
    await control('push', payload);
    return isTapKept(page);
  });
  release();
}

const isTapKept = (page: Page) =>
  page.evaluate(key => localStorage.getItem(key) !== null, stored('push_notification_payload'));

test('a tap that starts the app leads to its screen, once', async () => {
  const page = await open({ as: DEALER });
  for (const [payload, arrives] of await kindsFor(page)) {
    await startBy(page, payload);
    await arrives();
    await becomes(() => isTapKept(page), false);
  }
});

test('a link opens only what the account has', async () => {
  const page = await open({ as: 'bidder@sandbox.example' });
  await reachRoute(page, 'AUCTION/Tabs');
  await startBy(page, auction(90401));
  await reachRoute(page, 'AUCTION/OfferDetail', { auctionId: 90401 });
  await control('push', link('listings'));
  await control('push', link('auctiontabs'));
  await reachRoute(page, 'AUCTION/Tabs');
  assert.deepEqual(
    (await stackOf(page)).map(({ name }) => name),
    ['select_account_screen', 'AUCTION/Tabs'],
  );

  await changeUser(page, 'rental@sandbox.example');
  await onTab(page, 'overview');
  await control('push', link('creditsconsumption'));
  await reachRoute(page, 'Credits Consumption History');
  for (const lacking of ['leads', 'auctiontabs', 'nowhere']) await control('push', link(lacking));
  await control('push', negotiation(1));
  await reachRoute(page, 'NEGOTIATIONS_DETATL_SCREEN');
  assert.equal((await stackOf(page)).length, 3);
});

test('an employee gets notifications only with that right', async () => {
  const pushUser = (page: Page) => page.evaluate(() => globalThis.__sellvane?.pushUser?.email);
  const page = await open({ as: 'omar@sandbox.example' });
  await byId(page, 'account-selection-btn').click();
  await onTab(page, 'overview');
  await until(async () => (await pushUser(page)) === 'omar@sandbox.example');
  await startBy(page, link('account'));
  await onTab(page, 'account');

  await changeUser(page, 'sara@sandbox.example');
  await byId(page, 'account-selection-btn').click();
  await onTab(page, 'overview');
  await control('push', link('account'));
  await onTab(page, 'overview');
  assert.equal(await pushUser(page), undefined);

  // Nor does whoever signs in next get a tap that still waits.
  await changeUser(page, 'dormant@sandbox.example');
  await byId(page, 'logout-btn').waitFor();
  await control('push', link('account'));
  await until(() => isTapKept(page));
  await byId(page, 'logout-btn').click();
  await byId(page, 'onboarding-carousel').waitFor();
  assert.equal(await isTapKept(page), false);
});

test('a tap under an agency without that right opens nothing at the next one', async () => {
  const page = await open({ as: 'employee@sandbox.example' });
  await chooseAgency(page, 'Gulf Star Used Cars');
  await onTab(page, 'overview');
  // One has started the app, the other comes while it runs.
  await startBy(page, link('account'));
  await onTab(page, 'overview');
  await control('push', link('account'));

  await byId(page, 'tab-account').click();
  await byId(page, 'account-info-manage-users').click();
  await chooseAgency(page, 'Palm Deira Motors');
  await onTab(page, 'overview');
  await control('push', link('creditsconsumption'));
  await reachRoute(page, 'Credits Consumption History');
  await byId(page, 'page-back-btn').click();
  await onTab(page, 'overview');
});

test("an employee without any right does not get the agency's notifications", async () => {
  const page = await open({
    as: 'omar@sandbox.example',
    prepare: starting =>
      starting.route('**/dealer/v2/accounts/**', async route => {
        const json = await (await route.fetch()).json();
        json.payload[0].permission_group_id = [];
        await route.fulfill({ json });
      }),
  });
  await byId(page, 'account-selection-btn').click();
  await onTab(page, 'overview');
  assert.equal(await page.evaluate(() => globalThis.__sellvane!.pushUser), null);
});
