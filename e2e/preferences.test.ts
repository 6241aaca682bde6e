import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, shown, useApp } from './support/app';
import { goBackFrom, openAuction } from './support/auctions';
import { doubleTap, pull, scrollBy, tapPlaceOf, touch } from './support/finger';
import { openRoute } from './support/routes';
import { reachRoute } from './support/services';
import { allDrawn, becomes, until } from './support/waiting';

const { open, control, requests, whileUnanswered, origin } = useApp();

const BIDDER = 'bidder@sandbox.example';
const ACCOUNT = '/api/auction/auction_users/4187';
const SAVE = `${ACCOUNT}/update_v1`;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const option = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
const cards = (page: Page) => byId(page, 'preference-card');

async function openPreferences(page: Page) {
  await byId(page, 'auction-bar-more').click();
  await byId(page, 'more-preferences').click();
}

async function save(page: Page) {
  await byId(page, 'save-preference').click();
  await byId(page, 'preference-form').waitFor({ state: 'detached' });
}

async function returnToAuctions(page: Page) {
  await byId(page, 'preference-list').getByTestId('auction-back').click();
  await byId(page, 'auction-bar-auctions').click();
  // A tap on a star may have scrolled the list.
  await scrollBy(page, -5000);
}

const cardsRead = (page: Page, ...texts: string[]) =>
  becomes(async () => (await cards(page).allInnerTexts()).map(text => text.replace(/\n+/g, ', ')), texts);

/** The live auctions that are drawn, from the top. */
const liveCars = (page: Page) =>
  byId(page, 'auction-list-live')
    .getByTestId(/^auction-card-/)
    .evaluateAll(drawn =>
      drawn
        // A row that the list keeps for later may still show a card a second time, in the same place.
        .filter(
          ({ dataset }, place) => drawn.findIndex(each => each.dataset.testid === dataset.testid) === place,
        )
        .sort((a, b) => a.getBoundingClientRect().top - b.getBoundingClientRect().top)
        .map(card => ({
          text: card.textContent,
          hasStar: Boolean(card.querySelector('[data-testid="auction-star"]')),
        })),
    );

/** The list begins with starred cars of this make; no other car has a star. */
const leadsWith = (page: Page, make: string) =>
  until(async () => {
    const cars = await liveCars(page);
    const starred = cars.filter(car => car.hasStar);
    return starred.length && starred.every((car, place) => car === cars[place] && car.text.includes(make));
  });

test('a swipe to the side does not leave the app, and a slider moves only under a finger that goes across', async () => {
  // Browsers go back at such a swipe, where there is something to go back to.
  const prepare = (each: Page) => each.goto(`${origin()}/sandbox/requests`);
  const page = await open({ prepare });
  const move = async (y: number, up: number, across: number) => {
    const finger = await touch(page, 40, y);
    await finger.to(y - up, across);
    await finger.end();
  };

  await byId(page, 'login-btn').click();
  await page.getByRole('textbox').first().fill(BIDDER);
  await move(600, 0, 320);
  await page.locator('input[type=password]').fill('sandbox');
  await page.keyboard.press('Enter');

  await openPreferences(page);
  await byId(page, 'set-preferences').click();
  const slider = byId(page, 'field-year-track');
  const from = () => slider.getByRole('slider').first().getAttribute('aria-valuenow');
  const place = async () => (await slider.boundingBox())!.y + 20;
  await slider.click({ trial: true });
  const start = await place();
  await move(start, 0, 320);
  const thisYear = await page.evaluate(() => new Date().getFullYear());
  await becomes(from, `${thisYear}`);
  await move(start, 0, -100);
  await until(async () => Number(await from()) < thisYear);
  await allDrawn(page);
  const chosen = await from();
  await move(start, 100, 0);
  await until(async () => (await place()) < start);
  await allDrawn(page);
  assert.equal(await from(), chosen);
});

test('a preference is made, changed and deleted, and the stars and the order of the live list follow', async () => {
  const page = await open({ as: BIDDER });
  await byId(page, 'auction-card-90401').waitFor();
  const order = async () =>
    (await liveCars(page))
      .slice(0, 3)
      .map(car => /20\d\d \w+ \w+/.exec(car.text)?.[0])
      .join();
  const firstOrder = await order();

  await openPreferences(page);
  await byId(page, 'set-preferences').click();
  await byId(page, 'field-makeModel').click();
  // The second tap falls on the form's own arrow, and would leave that too.
  await doubleTap(shown(page, 'auction-back'));
  await byId(page, 'field-makeModel').click();
  await page.getByRole('searchbox').fill('zzz');
  await page.getByText("No Make's found").waitFor();
  await page.getByRole('searchbox').fill('niss');
  await option(page, 'Nissan').click();
  // The second tap falls on the form's own button.
  await doubleTap(byId(page, 'makes-confirm'));
  await button(page, 'Remove Nissan').waitFor();

  const track = (await byId(page, 'field-year-track').boundingBox())!;
  await page.mouse.move(track.x + 20, track.y + 20);
  await page.mouse.down();
  await page.mouse.move(track.x + track.width / 4, track.y + 20, { steps: 5 });
  await page.mouse.up();
  await until(async () => Number(await byId(page, 'field-year-from').inputValue()) > 2003);
  await byId(page, 'field-year-from').fill('2005');

  // A thumb that is only touched stays where it is, and so it does under a finger that scrolls the form.
  const mileage = (await byId(page, 'field-mileage-track').boundingBox())!;
  await page.touchscreen.tap(mileage.x + 20, mileage.y + 20);
  const finger = await touch(page, 195, mileage.y + 20);
  await finger.to(mileage.y - 100);
  await finger.end();

  await control('faults', { path: SAVE, status: 502, text: '<html>Bad gateway</html>' });
  await byId(page, 'save-preference').click();
  await byId(page, 'auction-toast-error').waitFor();
  // It is saved, and the answer lost. A push leads away meanwhile, and the arrow back to what has been saved.
  const lost = { path: SAVE, done: true, status: 504 };
  await whileUnanswered(lost, async () => {
    await byId(page, 'save-preference').dblclick();
    await openAuction(page, 90401);
    await byId(page, 'auction-detail').waitFor();
  });
  await byId(page, 'auction-toast').waitFor();
  await goBackFrom(page, 'auction-detail');
  const thisYear = await page.evaluate(() => new Date().getFullYear());
  await cardsRead(page, `Preference 1, Nissan, GCC Specs, 2005 - ${thisYear}`);
  assert.equal((await requests(SAVE)).length, 2);

  await returnToAuctions(page);
  await leadsWith(page, 'Nissan');
  await byId(page, 'auction-star').first().click();
  await button(page, 'Update Preferences').click();

  await cards(page).click();
  await button(page, 'Remove Nissan').click();
  await button(page, 'Ford').click();
  await byId(page, 'field-title').fill('From Detroit');
  await byId(page, 'field-year-from').fill('');
  await option(page, 'American Specs').click();
  await save(page);
  await cardsRead(page, 'From Detroit, Ford, GCC Specs, American Specs');
  await returnToAuctions(page);
  await leadsWith(page, 'Ford');

  await openPreferences(page);
  await byId(page, 'preference-menu').click();
  await control('faults', { path: SAVE, status: 422, body: { error: 'Not just now' } });
  await page.getByRole('menuitem', { name: 'Delete' }).click();
  await page.getByText('Not just now').waitFor();
  await byId(page, 'preference-menu').click();
  await page.getByRole('menuitem', { name: 'Delete' }).click();
  await page.getByText('No Preferences Available').waitFor();
  await returnToAuctions(page);
  await becomes(() => byId(page, 'auction-star').count(), 0);
  await becomes(order, firstOrder);
});

test('a preference that is opened again before a change is saved is shown with it', async () => {
  const page = await open({ as: BIDDER });
  await openPreferences(page);
  await byId(page, 'set-preferences').click();
  await save(page);
  await cards(page).click();
  await byId(page, 'field-title').fill('For my son');
  await whileUnanswered({ path: SAVE }, async () => {
    await byId(page, 'save-preference').click();
    // A change would not be saved with it.
    await tapPlaceOf(byId(page, 'field-title'));
    await page.keyboard.type('s');
    assert.equal(await byId(page, 'field-title').inputValue(), 'For my son');
    await shown(page, 'auction-back').click();
    await cards(page).click();
    await byId(page, 'preference-form').getByRole('progressbar').waitFor();
  });
  await becomes(() => byId(page, 'field-title').inputValue(), 'For my son');
});

test('the back office keeps what the form shows, up to its maximum', async () => {
  await control('preferences', { max: 2 });
  await control('faults', { path: `${ACCOUNT}/preferences`, status: 500 });
  const page = await open({ as: BIDDER });
  await openPreferences(page);
  await byId(page, 'auction-retry').click();

  await control('faults', {
    path: '/api/item_lists',
    body: { success: true, item_lists: null },
    status: 200,
  });
  await byId(page, 'set-preferences').click();
  await byId(page, 'preference-form').getByTestId('auction-retry').click();
  await button(page, 'Audi').click();
  await save(page);
  await byId(page, 'add-preference').click();
  await byId(page, 'field-makeModel').click();
  await option(page, 'All Makes').click();
  await byId(page, 'makes-confirm').click();
  await save(page);
  await cardsRead(page, 'Preference 1, Audi, GCC Specs', 'Preference 2, All Makes, GCC Specs');

  await cards(page).first().click();
  await byId(page, 'save-preference').waitFor();
  await button(page, 'Reset').click();
  await byId(page, 'save-preference').click();
  await page.getByText('Title is required').waitFor();
  await byId(page, 'field-title').fill('Any');
  await save(page);
  await byId(page, 'preference-menu').last().click();
  await page.getByRole('menuitem', { name: 'Edit' }).click();
  await button(page, 'Remove All Makes').click();
  await save(page);
  await cardsRead(page, 'Any, GCC Specs', 'Preference 2, GCC Specs');

  await control('faults', { path: `${ACCOUNT}/preferences`, status: 500, body: { error: 'Down' } });
  await pull(page);
  await byId(page, 'auction-retry').waitFor();

  await byId(page, 'add-preference').click();
  await page.getByText('You cannot add more than 2 preferences').waitFor();
  assert.ok(await byId(page, 'auction-sheet-confirm').isDisabled());
  await doubleTap(byId(page, 'preference-delete').first());
  await page.getByText('You are good to go!').waitFor();
  await byId(page, 'auction-sheet-confirm').click();
  assert.equal(await byId(page, 'field-title').inputValue(), 'Preference 2');
});

test('the filter takes over what its lists answer, once, and hands its fields to the home', async () => {
  const page = await open({ as: 'dealer@sandbox.example' });
  await byId(page, 'auction-banner').click();
  await byId(page, 'auction-card-90401').waitFor();
  const cities = [
    { id: 1, name: 'Dubai' },
    { id: 2, name: 'Sharjah' },
  ];
  await openRoute(page, 'MainFilterScreen', {
    filters: {
      city: { key: 'city', type: 'inputSelectorView', title: 'City', data: cities },
      make: { key: 'make', type: 'selectionListView', title: 'Make', data: ['make'], chipView: true },
    },
  });
  const filters = byId(page, 'auction-filters');

  await button(page, 'City').click();
  await page.getByRole('searchbox').fill('SHAR');
  await button(page, 'Dubai').waitFor({ state: 'detached' });
  await button(page, 'Sharjah').click();
  await filters.getByText('Sharjah').waitFor();

  await button(page, 'Reset').click();
  await byId(page, 'field-make').click();
  await option(page, 'Toyota').click();
  await byId(page, 'makes-confirm').click();
  await button(page, 'Remove Toyota').waitFor();
  assert.equal(await filters.getByText('Sharjah').count(), 0);

  await byId(page, 'apply-filters').click();
  await reachRoute(page, 'AUCTION/Tabs');
  await byId(page, 'auction-card-90401').waitFor();
});
