import assert from 'node:assert/strict';
import { test } from 'node:test';
import { byId, useApp } from './support/app';
import { goBackFrom } from './support/auctions';
import { chooseCity, proceedTo, startBooking } from './support/booking';
import { scrollTo } from './support/finger';
import { allDrawn } from './support/waiting';

const { open, control } = useApp();

test('a version below the hard minimum is stopped', async () => {
  await control('flags', { da_hard_min_supported_app_version: '3.11.0' });
  const page = await open();
  await byId(page, 'update-btn').waitFor();
  assert.equal(await byId(page, 'skip-btn').count(), 0);
  assert.equal(await byId(page, 'onboarding-carousel').count(), 0);
});

test('one below the soft minimum may go on, and is told again at the next start', async () => {
  await control('flags', {
    da_hard_min_supported_app_version: '3.9.0',
    da_soft_min_supported_app_version: '3.10.1',
  });
  // A phone on its side has no room for the whole of it.
  const page = await open({ context: { viewport: { width: 740, height: 360 } } });
  await scrollTo(page, byId(page, 'skip-btn'));
  await byId(page, 'skip-btn').click();
  await byId(page, 'onboarding-carousel').waitFor();
  assert.deepEqual(
    await page.evaluate(() =>
      globalThis.__sellvane?.events.map(({ name }) => name).filter(name => name.includes('update')),
    ),
    ['dealer_app_force_update_screen_soft', 'dealer_app_force_update_skip'],
  );
  await page.reload();
  await byId(page, 'skip-btn').waitFor();
});

test('a dealer who is at home when the flags arrive gets back there', async () => {
  await control('flags', { da_soft_min_supported_app_version: '3.10.1' });
  const page = await open({
    as: 'dealer@sandbox.example',
    prepare: page =>
      page.route('**/sandbox/flags', async route => {
        await byId(page, 'tab-listings').waitFor();
        await route.continue();
      }),
  });
  await byId(page, 'skip-btn').click();
  await byId(page, 'tab-listings').waitFor();
});

test(
  'a tab that has outlived its build gets the new one with "Try Again"',
  // The development server has no files that could be gone.
  { skip: Boolean(process.env.METRO) },
  async () => {
    const page = await open({ as: 'dealer@sandbox.example' });
    await byId(page, 'performance-chart').waitFor();
    await allDrawn(page);
    await page.route('**/_expo/**', route => route.fulfill({ status: 404 }));
    await byId(page, 'tab-LeadsScreen').click();
    const tryAgain = byId(page, 'error-try-again-btn');
    await tryAgain.waitFor();
    const renewed = page.waitForEvent('load');
    await tryAgain.click();
    await renewed;
    await page.unrouteAll();
    await page.reload();
    await byId(page, 'tab-LeadsScreen').click();
    await byId(page, 'sort-lead-chip').waitFor();
  },
);

test(
  'a part of a screen that has gone with its build takes nothing along that was typed there',
  { skip: Boolean(process.env.METRO) },
  async () => {
    const page = await open({ as: 'bidder@sandbox.example' });
    await startBooking(page);
    await proceedTo(page, 2);
    await byId(page, 'booking-door_step_delivery').click();
    await chooseCity(page, 'Ajman');
    await byId(page, 'booking-address').fill('Villa 7');
    await page.route('**/_expo/**', route => route.fulfill({ status: 404 }));
    await byId(page, 'booking-add-pin').click();
    // The second press finds the failure shown again.
    for (const _ of [1, 2]) await byId(page, 'pin-location').getByTestId('auction-retry').click();
    await goBackFrom(page, 'pin-location');
    assert.equal(await byId(page, 'booking-address').inputValue(), 'Villa 7');
  },
);
