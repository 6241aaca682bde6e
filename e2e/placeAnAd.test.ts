import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, comeBack, leave, shown, useApp } from './support/app';
import { swipe } from './support/finger';
import { balanceOf, dialogButton, showListings } from './support/listings';
import { stored } from './support/session';
import { atRest, becomes, comesInSight, readToast, until } from './support/waiting';

const { open, control, requests } = useApp();

const DEALER = 'dealer@sandbox.example';

const site = (page: Page) => page.locator('iframe').filter({ visible: true }).contentFrame();

const SYSTEM_BUTTONS = 48;

/** As high as Android's, at the lower edge. */
async function showSystemButtons(page: Page) {
  const button = byId(page, 'add-listings');
  const { y } = (await button.boundingBox())!;
  const protocol = await page.context().newCDPSession(page);
  await protocol.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: SYSTEM_BUTTONS } });
  // The page hears of it a moment later. A press would meet a button that is just moving up.
  await becomes(async () => (await button.boundingBox())?.y, y - SYSTEM_BUTTONS);
}

async function quit(page: Page) {
  await byId(page, 'page-back-btn').last().click();
  await dialogButton(page, 'confim-webview').click();
  await page.locator('iframe').waitFor({ state: 'detached' });
}

test('an ad is given up, placed, and refused for lack of credits', async () => {
  const page = await open({ as: DEALER });
  await showListings(page);
  await showSystemButtons(page);
  const before = await balanceOf(page);
  const place = site(page).getByText('Place the ad');
  await byId(page, 'add-listings').click();
  assert.ok(await byId(page, 'select-city-apply-btn').isDisabled());
  await page.getByText('Sharjah').click();
  await byId(page, 'select-city-apply-btn').click();
  await site(page).getByLabel('Price').fill('77000');
  const form = (await page.locator('iframe').boundingBox())!;
  assert.equal(form.y + form.height, page.viewportSize()!.height - SYSTEM_BUTTONS);
  await byId(page, 'page-back-btn').click();
  await page.getByText('Lost Progress!').waitFor();
  await dialogButton(page, 'close-webview').click();
  assert.equal(await site(page).getByLabel('Price').inputValue(), '77000');
  await quit(page);

  // With a city in the settings nobody asks for one.
  await page.evaluate(key => localStorage.setItem(key, 'ajman'), stored('selected_city'));
  await byId(page, 'add-listings').dblclick();
  await site(page).getByLabel('Price').fill('77700');
  await place.click();
  await byId(page, 'paa-ad-success-back-btn').click();
  await page.getByText('All (1241)').waitFor();
  await page.getByText('77,700').waitFor();
  await until(async () => (await balanceOf(page)) < before);

  await control('credits', { email: DEALER, left: 1 });
  await byId(page, 'add-listings').click();
  await place.click();
  await byId(page, 'account-manager-link').waitFor();
  await byId(page, 'page-back-btn').waitFor({ state: 'detached' });
  await byId(page, 'out-of-credits-modal-close').click();
  await page.getByText('All (1241)').waitFor();

  const entries = await requests('/en/postrix/place-an-ad/');
  assert.equal(entries.length, 3);
  const kept = await page.evaluate(() => JSON.stringify([window.__sellvane, localStorage]));
  assert.ok(!kept.includes('postrix/place-an-ad/?token'));
});

test('an ad is edited from its page, given up first; one with booked days warns from its row', async () => {
  const page = await open({ as: DEALER });
  const { row, openMenu } = await showListings(page);
  const price = site(page).getByLabel('Price');
  await openMenu(2);
  await byId(page, 'listing-detail-edit-btn').click();
  await price.waitFor();
  await quit(page);

  await byId(page, 'more-btn-dpv').click();
  await byId(page, 'listing-detail-edit-btn').click();
  await price.fill('99900');
  await site(page).getByText('Save changes').click();
  await readToast(page, 'Your changes have been updated');
  await page.getByText('99,900').last().waitFor();
  await byId(page, 'page-back-btn').click();
  await (await row(2)).getByText('99,900').waitFor();

  await swipe(page, await row(1), -120);
  await byId(page, 'edit-action').click();
  await page.getByText(/instant cancellation of the Car of The Day booking/).waitFor();
  await dialogButton(page, 'edit-cotd-booking-confirm').click();
  await price.waitFor();
  await quit(page);
  await byId(page, 'add-listings').waitFor();
});

/** Goes from the list to the form of a new ad, and names its price. */
async function beginAd(page: Page, price: string) {
  await byId(page, 'add-listings').click();
  await page.getByText('Sharjah').click();
  await byId(page, 'select-city-apply-btn').click();
  await site(page).getByLabel('Price').fill(price);
}

test('the list keeps its place after an edit and a form that was given up; a new ad comes in sight', async () => {
  const page = await open({ as: DEALER });
  const { row } = await showListings(page);
  const car = await row(18);
  await atRest(page);
  const { y } = (await car.boundingBox())!;
  await swipe(page, car, -120);
  await byId(page, 'edit-action').click();
  await site(page).getByLabel('Price').fill('99900');
  await site(page).getByText('Save changes').click();
  await car.getByText('99,900').waitFor();
  await becomes(async () => (await car.boundingBox())?.y, y);

  await beginAd(page, '77700');
  await quit(page);
  await becomes(async () => (await car.boundingBox())?.y, y);

  await beginAd(page, '77700');
  await site(page).getByText('Place the ad').click();
  await byId(page, 'paa-ad-success-back-btn').click();
  await comesInSight(page.getByTestId(/^listings-ad-item-/).filter({ hasText: '77,700' }));
});

test('an ad that was begun outlives a notification, and another form above it', async () => {
  const page = await open({ as: DEALER });
  const { cars } = await showListings(page);
  const tap = (link: string) => control('push', { gcm_webUrl: `ziredoded://${link}` });
  await beginAd(page, '77700');

  await tap(`listingdetails?listing_uuid=${cars[2]!.id}`);
  await byId(page, 'more-btn-dpv').click();
  await byId(page, 'listing-detail-edit-btn').click();
  await site(page).getByText('Save changes').click();
  await readToast(page, 'Your changes have been updated');
  await shown(page, 'page-back-btn').click();
  assert.equal(await site(page).getByLabel('Price').inputValue(), '77700');

  // A tab lies below the form: there the dealer is asked, and comes to where the notification leads.
  await tap('leads');
  await dialogButton(page, 'close-webview').click();
  await tap('leads');
  await dialogButton(page, 'confim-webview').click();
  await byId(page, 'tab-LeadsScreen').and(page.locator('[aria-selected=true]')).waitFor();
});

test('at a desk the forms open in a window of their own, without the token, and what is changed there shows on return', async () => {
  const page = await open({ as: DEALER, desk: true });
  const { cars, row } = await showListings(page);
  const opened = async (testID: string) => {
    const popup = page.context().waitForEvent('page');
    const request = page.context().waitForEvent('request', one => one.isNavigationRequest());
    await byId(page, testID).click();
    return { window: await popup, address: (await request).url() };
  };
  const search = byId(page, 'header-search');
  await search.fill('Patrol');
  await search.press('Enter');
  await atRest(page);
  const ad = await opened('add-listings');
  assert.equal(await search.inputValue(), 'Patrol');
  await search.fill('');
  await search.press('Enter');
  await atRest(page);
  assert.match(ad.address, /\/en\/place-an-ad\/motors\/used-cars\/new\/$/);
  await ad.window.close();

  // The site knows the dealer by a cookie of its own.
  const session = await page.evaluate(key => localStorage.getItem(key), stored('sellvane_tesrak_token'));
  await page.context().addCookies([{ name: 'session', value: session!, url: page.url() }]);
  await swipe(page, await row(12), -120);
  const form = await opened('edit-action');
  assert.equal(form.address, cars[12]!.edit_url);
  await leave(page);
  await form.window.getByLabel('Price').fill('88800');
  await form.window.getByText('Save changes').click();
  await form.window.getByText('Your changes are saved').waitFor();
  await comeBack(page);
  await (await row(12)).getByText('88,800').waitFor();
});
