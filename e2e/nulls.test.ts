import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { atRest } from './support/waiting';

const { open } = useApp();

/** Nulls every field but the named ones, and puts a null entry into every list. */
function withNulls(value: unknown, kept: string[]): unknown {
  if (Array.isArray(value)) return [null, ...value.map(entry => withNulls(entry, kept))];
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, kept.includes(name) ? withNulls(field, kept) : null]),
  );
}

const firstCar = (page: Page) => page.getByTestId(/^listings-ad-item-/).first();

async function openListing(page: Page) {
  await byId(page, 'tab-listings').click();
  await Promise.all([firstCar(page).click(), page.waitForResponse(/\/listing\/[^/]+\/(details\/)?$/)]);
}

const LISTING = ['listings', 'id', 'legacy_id'];

const cases: {
  name: string;
  as: string;
  calls: RegExp;
  kept: string[];
  walk: (page: Page) => Promise<unknown>;
}[] = [
  { name: 'listings without anything', as: 'dealer', calls: /\/listing\//, kept: LISTING, walk: openListing },
  {
    name: 'live listings and their widgets',
    as: 'credits',
    calls: /\/listing\//,
    kept: [
      ...LISTING,
      'status',
      'is_cotd_booked',
      'products_info',
      'make',
      'active_products',
      'next_best_action',
    ],
    walk: openListing,
  },
  {
    name: 'rental prices',
    as: 'rental',
    calls: /\/listing\//,
    kept: [...LISTING, 'status', 'rental_details', 'details', 'rental_type'],
    walk: openListing,
  },
  {
    name: 'the history of credits',
    as: 'dealer',
    calls: /credits-consumption/,
    kept: ['result', 'product_slug', 'metadata', 'listing', 'id', 'legacy_id'],
    walk: async page => {
      await byId(page, 'tab-account').click();
      await byId(page, 'credits-consumption-nav').click();
      await byId(page, 'credits-consumption-item').first().waitFor();
    },
  },
  {
    name: 'photographers',
    as: 'dealer',
    calls: /photography-booking/,
    kept: ['branches', 'dubai', 'cities', 'key', 'name_en', 'locations_schedule'],
    walk: async page => {
      await byId(page, 'tab-account').click();
      await byId(page, 'spin-photograpphy-nav').click();
      await byId(page, 'spin-photography-sellvane-branch-tab').click();
      await page.getByText('Preferred Date').waitFor();
    },
  },
  {
    name: 'agency accounts',
    as: 'employee',
    calls: /\/accounts\//,
    kept: ['payload', 'agent_user_id', 'permission_group_id'],
    walk: page => byId(page, 'account=selection-0').click(),
  },
  {
    name: 'auction alerts and negotiations',
    as: 'bidder',
    calls: /my_notifications|auction\/negotiations/,
    kept: [
      'notifications',
      'negotiations',
      'id',
      'payload',
      'status',
      'slug',
      'negotiation_offers',
      'inventory',
    ],
    walk: async page => {
      await byId(page, 'auction-bar-alerts').click();
      await page
        .getByTestId(/^auction-alert-/)
        .first()
        .click();
      // It names no auction.
      await byId(page, 'view-live-auctions').click();
      await byId(page, 'auction-bar-more').click();
      await byId(page, 'more-negotiations').click();
      await byId(page, 'negotiation-list')
        .getByTestId(/^negotiation-card-/)
        .first()
        .click();
      await byId(page, 'negotiation-car').waitFor();
    },
  },
  {
    name: 'deposits',
    as: 'deposit',
    calls: /get_auction_deposits/,
    kept: ['product_id', 'price', 'bidding_ceiling', 'exposure_limit'],
    walk: async page => {
      await byId(page, 'auction-banner').click();
      await byId(page, 'complete-payment-btn').click();
      await byId(page, 'auction-package-container').first().waitFor();
    },
  },
];

for (const { name, as, calls, kept, walk } of cases) {
  test(`nulls neither crash nor show: ${name}`, async () => {
    const page = await open({
      as: `${as}@sandbox.example`,
      prepare: page =>
        page.route(calls, async route => {
          const response = await route.fetch();
          await route.fulfill({ response, json: withNulls(await response.json(), kept) });
        }),
    });
    await walk(page);
    await atRest(page);
    assert.equal(await byId(page, 'error-try-again-btn').count(), 0);
    assert.doesNotMatch(await page.locator('body').innerText(), /null|undefined|NaN|Invalid Date/);
  });
}
