import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, shown, stayAway, useApp } from './support/app';
import { reachRoute, stackOf } from './support/services';
import { signIn, stored } from './support/session';
import { becomes, readToast } from './support/waiting';

const { open, control, origin } = useApp();

const ALERTS = 'dealer-receive-alerts-and-notifications';
const AUCTIONS = 'dealer-activateinactivate-listings';
const REFUSAL = "You don't have permission to perform this action";

const EMPLOYEE = 'omar@sandbox.example';
const HOME = 'Home';
const ASLEEP = 'Your account has been hibernated.';

interface Door {
  from: typeof HOME | typeof ASLEEP;
  way?: (page: Page) => Promise<unknown>;
  /** Drawn only for those who may enter. All others are told that they may not. */
  button?: string;
  leadsTo?: string;
}

const push = (payload: object) => () => control('push', payload);

const doors: Record<string, Door> = {
  'the banner': { from: HOME, button: 'auction-banner' },
  'the menu': {
    from: HOME,
    way: async page => {
      await byId(page, 'account-switcher-profile-icon').click();
      await byId(page, 'manage-account-btn').waitFor();
    },
    button: 'auction-account-btn',
  },
  'a notification about an auction': {
    from: HOME,
    way: push({ gearloft_payload: '{"screen_name":"AuctionDetail","auctionId":90401}' }),
    leadsTo: 'AUCTION/OfferDetail',
  },
  'a link to the auctions': { from: HOME, way: push({ gcm_webUrl: 'ziredoded://auctiontabs' }) },
  'the page of a dealership that sleeps': { from: ASLEEP, button: 'auction-switch-btn' },
  'the auction account behind that page': {
    from: ASLEEP,
    way: async page => {
      await shown(page, 'page-back-btn').click();
      await byId(page, 'select-account-auction_account').click();
      await byId(page, 'select-account-btn').click();
    },
  },
};

/** Opens the app as an employee who has these rights, which can change. */
async function openAsEmployee(rights: () => string[]) {
  const page = await open({
    as: EMPLOYEE,
    prepare: async starting => {
      await starting.clock.install();
      await starting.route('**/dealer/v2/accounts/**', async route => {
        const response = await route.fetch();
        const json = await response.json();
        for (const agency of json.payload ?? [])
          agency.permission_group_id = rights().map(codename => ({ codename }));
        await route.fulfill({ response, json });
      });
    },
  });
  await byId(page, 'account-selection-btn').click();
  await reachRoute(page, HOME);
  return {
    page,
    isSignedOn: () => page.evaluate(() => localStorage.getItem('AuctionUser') !== null),
  };
}

test("an employee gets into the agency's auctions with that right alone, whichever the door", async () => {
  let rights = [ALERTS, AUCTIONS];
  const { page, isSignedOn } = await openAsEmployee(() => rights);

  for (const mayBid of [true, false]) {
    if (!mayBid) rights = [ALERTS];
    for (const [door, { from, way, button, leadsTo = 'AUCTION/Tabs' }] of Object.entries(doors)) {
      const refusal =
        from === ASLEEP ? { error_code: 40001, auction_profile: { id: 7311, status: 'active' } } : null;
      await control('account', { email: 'dealer@sandbox.example', set: { refusal } });
      await page.reload();
      if (from === ASLEEP) await byId(page, 'account-selection-btn').click();
      await reachRoute(page, from);
      // The session of the last start ends with the right.
      await becomes(isSignedOn, mayBid);

      await way?.(page);
      if (mayBid) {
        if (button) await byId(page, button).click();
        await reachRoute(page, leadsTo);
      } else {
        if (button) assert.equal(await byId(page, button).count(), 0, door);
        else await readToast(page, REFUSAL);
        assert.doesNotMatch((await stackOf(page)).map(({ name }) => name).join(), /AUCTION/, door);
        assert.equal(await isSignedOn(), false, door);
      }
    }
  }
});

test('a right that is withdrawn while the app is open ends with the next longer absence', async () => {
  let rights = [ALERTS, AUCTIONS];
  const { page, isSignedOn } = await openAsEmployee(() => rights);
  await becomes(isSignedOn, true);
  rights = [ALERTS];
  await stayAway(page, '02:00:00');
  await byId(page, 'auction-banner').waitFor({ state: 'detached' });
  await becomes(isSignedOn, false);
});

test('a right that was withdrawn since the agencies were listed does not come with the choice of one', async () => {
  let isListed = false;
  const { page, isSignedOn } = await openAsEmployee(() => {
    const rights = isListed ? [ALERTS] : [ALERTS, AUCTIONS];
    isListed = true;
    return rights;
  });
  await byId(page, 'listings-summary-item').first().waitFor();
  await byId(page, 'auction-banner').waitFor({ state: 'detached' });
  await becomes(isSignedOn, false);
});

/** Their agency takes the employee off its staff. */
async function dismiss(email: string) {
  const session = await signIn(origin(), 'dealer@sandbox.example');
  const call = async (path: string, body?: object) => {
    const answer = await fetch(`${origin()}/dealer/v1/accounts/${path}/`, {
      method: body ? 'POST' : 'GET',
      headers: { 'x-access-token': session[stored('access_token')]!, 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
    return answer.json();
  };
  const staff: { id: number; employee: string }[] = await call('employee_list');
  await call('detach_employee', { employee_to_delete: staff.find(({ employee }) => employee === email)!.id });
}

test('an employee who was dismissed is signed out after the next longer absence, also from an auction', async () => {
  const { page, isSignedOn } = await openAsEmployee(() => [ALERTS, AUCTIONS]);
  await control('push', { gearloft_payload: '{"screen_name":"AuctionDetail","auctionId":90401}' });
  await reachRoute(page, 'AUCTION/OfferDetail');
  await dismiss(EMPLOYEE);
  await stayAway(page, '02:00:00');
  await byId(page, 'onboarding-carousel').waitFor();
  assert.equal(await isSignedOn(), false);
});
