/*
 * Checks where each kind of account lands, how an employee moves between agencies, and how home
 * leads to the auctions. Tests shape the back end with control, by changed accounts or by slow and
 * failing answers, and then drive one or more pages. An agency is known by its place in the list,
 * from which idOf and carsOf derive the user id and the listing ids that tell whose data a page
 * shows. Where repeated requests matter, their number is taken before the change and compared
 * afterwards, since starting the app may already have made some. Tests that wait for a repeated
 * request install a fake clock and move it by hand.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { chooseAgency, findAgency } from './support/agencies';
import { byId, type Language, useApp } from './support/app';
import { showListings } from './support/listings';
import { eventsNamed } from './support/services';
import { logOut, stored } from './support/session';
import { allDrawn, until } from './support/waiting';

const { open, changeUser, control, requests, asked, whileUnanswered } = useApp();

const EMPLOYEE = 'employee@sandbox.example';
const DETAILS = '/dealer/v2/get-user-informations/';
const LISTINGS = '/dealer/v2/listing/?';
const AGENCY_LIST = '/dealer/v2/accounts/';
const KEPT_ANSWERS = stored('REACT_QUERY_OFFLINE_CACHE');

/** The agencies of the employee, by their place in the list. */
const idOf = (agency: number) => 880_145 + agency * 31;
/**
 * Matches by prefix, as an agency has several cars: place 3 gives 5140 + 3, so every test id that
 * begins with listings-ad-item-5143 counts.
 */
const carsOf = (page: Page, agency: number) =>
  page.locator(`[data-testid^=listings-ad-item-${5140 + agency}]`);

const HOME = ['tab-overview', 'tab-listings', 'tab-LeadsScreen', 'tab-account'];
/**
 * The order matters: the tests press CHOICE[0] to go on with the dealer account.
 */
const CHOICE = ['select-account-dealer_account', 'select-account-auction_account'];

/** What each account sees first, and where "Dealer account" leads those who are asked for a kind. */
const landings: [who: string, sees: string[], lacks?: string, then?: string][] = [
  ['dealer@sandbox.example', HOME],
  ['credits@sandbox.example', HOME],
  ['deposit@sandbox.example', HOME],
  ['staff@staff.example', HOME],
  ['rental@sandbox.example', ['tab-overview', 'tab-listings', 'tab-account'], 'tab-LeadsScreen'],
  [EMPLOYEE, ['account=selection-0', 'account=selection-1']],
  ['single@sandbox.example', ['account=selection-0'], 'account=selection-1'],
  ['bidder@sandbox.example', ['auctions-home'], 'tab-listings'],
  ['agreement@sandbox.example', ['sign-new-agreement-btn']],
  ['dormant@sandbox.example', ['hibernated-reasons', 'logout-btn'], 'call-manager-btn'],
  ['asleep@sandbox.example', CHOICE, undefined, 'hibernated-reasons'],
  ['new@sandbox.example', CHOICE, undefined, 'setup-account-continue'],
  ['documents@sandbox.example', CHOICE, undefined, 'documents-continue'],
  ['review@sandbox.example', CHOICE, undefined, 'Setup Account In Review'],
  ['rejected@sandbox.example', CHOICE, undefined, 'Setup Account Rejected'],
];

for (const language of ['en', 'ar'] satisfies Language[]) {
  test(`every kind of account lands where it belongs (${language})`, async () => {
    // A copy, because the visitors empty the list while the second language still needs all of
    // landings.
    const waiting = [...landings];
    const visitAll = async () => {
      const page = await open({ language });
      // Three visitors draw from the same queue. Taking a row involves no await, so no row goes to
      // two of them, and each stops when shift finds the queue empty.
      for (let next = waiting.shift(); next; next = waiting.shift()) {
        const [who, sees, lacks, then] = next;
        await changeUser(page, who);
        for (const testID of sees) await byId(page, testID).first().waitFor();
        // Absence is checked only after everything expected is on screen, because count does not
        // wait and would find nothing on a blank page.
        if (lacks) assert.equal(await byId(page, lacks).count(), 0, who);
        if (!then) continue;
        await byId(page, CHOICE[0]!).click();
        await byId(page, 'select-account-btn').click();
        // The last column holds either a test id or the alternative text of a picture, so both are
        // looked for. first() keeps several matches from failing the wait.
        await byId(page, then).or(page.getByAltText(then)).first().waitFor();
      }
    };
    await Promise.all([visitAll(), visitAll(), visitAll()]);
  });
}

async function openSwitch(page: Page) {
  await byId(page, 'tab-account').click();
  await byId(page, 'account-info-manage-users').click();
}

/**
 * Playwright hands over a serialized copy, so the result is a snapshot. Call it again after a step
 * to see what that step added.
 */
const served = (page: Page) => page.evaluate(() => globalThis.__sellvane!);

test('an employee finds an agency and changes to another: requests, lists and services follow, nothing of the former comes after', async () => {
  const page = await open({ as: EMPLOYEE });
  // Nothing is chosen yet, so the button must be disabled, whether by the native attribute or by
  // the ARIA one.
  await byId(page, 'account-selection-btn').and(page.locator(':disabled, [aria-disabled=true]')).waitFor();
  await chooseAgency(page, 'Gulf Star');
  // The delay keeps the former agency's cars on their way while the employee changes to another.
  await control('faults', { path: LISTINGS, delayMs: 700 });
  // Listening starts before the tab is pressed, so the slow answer cannot slip by. It is awaited
  // only after the change.
  const late = page.waitForResponse(response => response.url().includes(LISTINGS));
  await byId(page, 'tab-listings').click();
  await asked(LISTINGS);

  await openSwitch(page);
  // Places count from zero: Gulf Star is at place 2, and the list must open with it checked.
  await byId(page, 'account=selection-2')
    .and(page.getByRole('radio', { checked: true }))
    .waitFor();
  const before = (await requests()).length;
  await chooseAgency(page, 'Sharjah City');
  await byId(page, 'tab-listings').click();
  // The former agency's answer must be in before its cars are counted; a count of zero taken
  // earlier would prove nothing.
  await late;
  await carsOf(page, 3).first().waitFor();
  assert.equal(await carsOf(page, 2).count(), 0);

  // Takes the requests made after the change that carry a token, apart from those for the agency
  // list. For place 3 the expected header is 880145 + 3 × 31 = 880238, as text.
  const since = (await requests())
    .slice(before)
    .filter(({ path, headers }) => headers['x-access-token'] && path !== AGENCY_LIST);
  // Asks for several requests, so that the single id below does not rest on one call.
  assert.ok(since.length >= 2);
  assert.deepEqual(
    [...new Set(since.map(({ headers }) => headers['selected-agent-user-id']))],
    [`${idOf(3)}`],
  );
  const { analyticsUser, pushUser } = await served(page);
  // Notifications follow the employee's own right to them, so they go to the employee.
  assert.deepEqual([analyticsUser, pushUser?.email], [`${idOf(3)}`, EMPLOYEE]);

  await openSwitch(page);
  await chooseAgency(page, 'Corniche Rent a Car');
  // This agency has no tab for leads. Once the tab is gone, home has taken over the new agency,
  // and its listings can be opened.
  await byId(page, 'tab-LeadsScreen').waitFor({ state: 'detached' });
  await byId(page, 'tab-listings').click();
  await carsOf(page, 6).first().waitFor();

  // The chosen agency has to outlive a restart of the app.
  await page.reload();
  await byId(page, 'tab-account').click();
  await page.getByText('Corniche Rent a Car').waitFor();
});

test('what is kept of one agency is not shown for another, however late it was stored', async () => {
  const page = await open({ as: EMPLOYEE });
  await chooseAgency(page, 'Al Barsha');
  const summary = async () => {
    await byId(page, 'listings-summary-item').first().waitFor();
    return byId(page, 'listings-summary').innerText();
  };
  const former = await summary();
  const kept = () => page.evaluate(key => localStorage.getItem(key) ?? '', KEPT_ANSWERS);
  // Storing happens some time after the answer is shown. The copy is taken once the summary's data
  // is in it, or it could hold nothing of the former agency.
  await until(async () => (await kept()).includes('is_low_performing'));
  const copy = await kept();
  await openSwitch(page);
  await chooseAgency(page, 'Sharjah City');
  await summary();

  // The way back has to be remembered, because the next step leaves the app for another page of
  // the same origin, where the same localStorage can be written.
  const address = page.url();
  // The app must have ended: it stores what it has now.
  await page.goto(new URL('/sandbox/flags', address).href);
  // Puts the first agency's answers in place of the second's, as a write that came too late would.
  await page.evaluate(([key, text]) => localStorage.setItem(key, text), [KEPT_ANSWERS, copy] as const);
  await page.goto(address);
  assert.notEqual(await summary(), former);
});

test('a browser tab follows another one to its agency, and out of the session', async () => {
  const page = await open({ as: EMPLOYEE });
  await chooseAgency(page, 'Gulf Star');
  await byId(page, 'tab-overview').waitFor();
  // A page of the same context shares localStorage with the first, so it opens in the same
  // session.
  const other = await page.context().newPage();
  await other.goto(page.url());
  await openSwitch(other);
  // Counts the navigations of the first tab. It should start anew once for the change of agency; a
  // higher number would mean that the tabs keep reloading each other.
  let starts = 0;
  page.on('request', request => void (starts += Number(request.isNavigationRequest())));
  await Promise.all([page.waitForEvent('load'), chooseAgency(other, 'Sharjah City')]);
  await byId(page, 'tab-listings').click();
  await carsOf(page, 3).first().waitFor();
  assert.equal(starts, 1);
  await logOut(other);
  await byId(page, 'onboarding-carousel').waitFor();
});

test('a sleeping agency names its manager and keeps nobody from the others', async () => {
  const page = await open({ as: EMPLOYEE });
  await chooseAgency(page, 'Ajman Auto Village');
  await byId(page, 'hibernated-reasons').waitFor();
  // The way back from a sleeping agency leads to the choice of account kind, from which another
  // agency can be reached.
  await byId(page, 'page-back-btn').click();
  await byId(page, CHOICE[0]!).click();
  await byId(page, 'select-account-btn').click();
  await chooseAgency(page, 'Mirdif');
  await byId(page, 'tab-listings').waitFor();

  await openSwitch(page);
  await chooseAgency(page, 'Ajman Auto Village');
  await byId(page, 'hibernated-reasons').waitFor();
  await page.reload();
  // No row is chosen after the reload. The button can only be pressed if the earlier choice was
  // kept, since it is disabled without one.
  await byId(page, 'account-selection-btn').click();
  // The browser takes no more input after it: it asks whether it may open another app.
  const call = page.waitForRequest(request => request.url() === 'tel:+971501234567');
  await byId(page, 'call-manager-btn').click();
  await call;
});

test('when the new agency cannot be reached the change can be tried again, or is made once the line is back', async () => {
  const page = await open({ as: EMPLOYEE });
  await byId(page, 'account=selection-0').waitFor();
  // The list was loaded once already, so this failure meets the search. The toast reports it, and
  // the first row has to be there afterwards.
  await control('faults', { path: AGENCY_LIST, status: 500, body: { detail: 'Out of order' } });
  await findAgency(page, 'Liwa');
  await byId(page, 'general-toast').waitFor();
  await byId(page, 'account=selection-0').waitFor();

  // This time the list works and the details of the chosen agency fail, which leads to a page with
  // a button to try again.
  await control('faults', { path: DETAILS, status: 400, body: {} });
  await chooseAgency(page, 'Liwa');
  await byId(page, 'error-try-again-btn').waitFor();
  assert.equal(await byId(page, 'page-back-btn').count(), 0, 'nothing lies below it');
  await byId(page, 'error-try-again-btn').click();
  await byId(page, 'tab-account').click();
  await page.getByText('Liwa Four by Four').waitFor();

  // Without a line there is nothing to tap: home gets all that it misses once the line is back.
  await openSwitch(page);
  // Searching and choosing need the back end, so both are done before the line is cut. Only the
  // confirming press happens offline.
  await findAgency(page, 'Palm Deira');
  await page.getByRole('radio', { name: 'Palm Deira' }).click();
  await page.context().setOffline(true);
  await byId(page, 'account-selection-btn').click();
  await byId(page, 'tab-overview').waitFor();
  await page.context().setOffline(false);
  await byId(page, 'listings-summary-item').first().waitFor();
  await byId(page, 'tab-account').click();
  await page.getByText('Palm Deira Motors').waitFor();
});

for (const [path, status] of [
  [AGENCY_LIST, 503],
  [AGENCY_LIST, 404],
  [DETAILS, 503],
] as const) {
  test(`home stays as it is when ${path} answers ${status} after a change of agency, and asks again`, async () => {
    // The fake clock is installed before the app starts, so that the app's timers run on it and
    // the pause before a repeated request can be skipped.
    const page = await open({ as: EMPLOYEE, prepare: each => each.clock.install() });
    await findAgency(page, 'Liwa');
    await page.getByRole('radio', { name: 'Liwa' }).click();
    const before = (await requests(path)).length;
    await control('faults', { path, status, body: {} });
    await byId(page, 'account-selection-btn').click();
    const { select } = await showListings(page);
    // Two marked cars serve as a tracer: were home built anew, the marks would be lost.
    await select(0, 1);
    await asked(path, before + 1);
    await allDrawn(page);
    // Moves the clock past the pause after the failed request, so that the second one is sent.
    await page.clock.runFor(5_000);
    await asked(path, before + 2);
    await allDrawn(page);
    const marked = page.getByTestId(/^listings-ad-item-/).and(page.getByRole('button', { pressed: true }));
    assert.equal(await marked.count(), 2);
  });
}

test('an agency that was chosen again while its details were missing starts home over only once', async () => {
  const page = await open({ as: EMPLOYEE, prepare: each => each.clock.install() });
  await byId(page, 'account=selection-0').waitFor();
  const before = (await requests(DETAILS)).length;
  // Both the first request and its repetition fail, so the agency is chosen again while its
  // details are still missing.
  await control('faults', { path: DETAILS, status: 503, body: {}, times: 2 });
  await chooseAgency(page, 'Corniche Rent a Car');
  await asked(DETAILS, before + 1);
  await allDrawn(page);
  await page.clock.runFor(5_000);
  await asked(DETAILS, before + 2);
  await openSwitch(page);
  await chooseAgency(page, 'Corniche Rent a Car');
  await byId(page, 'tab-LeadsScreen').waitFor({ state: 'detached' });
  await byId(page, 'tab-listings').click();
  await carsOf(page, 6).first().waitFor();
  await allDrawn(page);
  await page.clock.runFor(15_000);
  // Two requests failed and two more follow the second choice, four in all. The clock runs on for
  // 15 seconds first, to give a late restart the chance to happen.
  await asked(DETAILS, before + 4);
  await allDrawn(page);
  // The listings are still open, whereas another start of home would have left them.
  assert.ok(await carsOf(page, 6).first().isVisible());
});

test('a dealer whose application was approved meanwhile goes on to home', async () => {
  const page = await open({ as: 'review@sandbox.example' });
  await byId(page, CHOICE[0]!).click();
  const accounts = { is_active_auto_agent: true, auto_agent: { status: 'active' } };
  // The approval comes after the page has loaded the account, so the press below must work with
  // fresh details and not with those in memory.
  await control('account', { email: 'review@sandbox.example', set: { accounts } });
  await byId(page, 'select-account-btn').click();
  await byId(page, 'auction-banner').waitFor();
});

test('a refused deletion says so and keeps the session, a granted one ends it', async () => {
  const page = await open({ as: 'new@sandbox.example' });
  await byId(page, 'delete-account-link').click();
  await byId(page, 'delete-account-btn').click();
  // There are two ways to refuse: by an error status, and by a body that says success is false.
  // Both must leave the session intact.
  for (const refusal of [{ status: 400, body: { detail: 'No' } }, { body: { success: false } }]) {
    await control('faults', { path: '/dealer/v1/remove-account/', ...refusal });
    await byId(page, 'delete-account-confirm-btn').click();
    await byId(page, 'general-toast-close-btn').first().click();
    // The toast has to be gone before the next round, or it would be taken for the answer to the
    // second refusal.
    await byId(page, 'general-toast').waitFor({ state: 'detached' });
  }
  // The session is still there to do it.
  await byId(page, 'delete-account-confirm-btn').click();
  await byId(page, 'delete-account-done-btn').click();
  await byId(page, 'login-btn').waitFor();
  // A reload shows that the session is gone from storage too, not only from the screen.
  await page.reload();
  await byId(page, 'login-btn').waitFor();
});

test('home leads to the auction account as far as it has come', async () => {
  // Gives the rental dealer an auction profile before any page opens, so that the third page
  // starts with it.
  const accounts = { auction_profile: { id: 7312, status: 'active' } };
  await control('account', { email: 'rental@sandbox.example', set: { accounts } });
  const [page, depositor, renter, looker] = await Promise.all([
    open({ as: 'dealer@sandbox.example' }),
    open({ as: 'deposit@sandbox.example' }),
    open({ as: 'rental@sandbox.example' }),
    open({ as: EMPLOYEE }),
  ]);
  await byId(page, 'account-switcher-profile-icon').click();
  await byId(page, 'auction-agreement-link').waitFor();
  await byId(page, 'auction-account-btn').click();
  await byId(page, 'auctions-home').waitFor();
  const { events } = await served(page);
  assert.deepEqual(
    events
      .filter(({ name }) => /auction_banner|switch_to_auction/.test(name))
      .map(({ name, params }) => [name, params.user_email]),
    [
      ['qja_auction_banner', 'dealer@sandbox.example'],
      ['switch_to_auction', undefined],
    ],
  );

  await byId(depositor, 'auction-banner').click();
  await depositor.getByText('Complete payment').waitFor();

  // Without the banner, nothing has signed in to the auctions ahead. The visit is counted once the bidder is known.
  await byId(renter, 'account-switcher-profile-icon').click();
  // Signing in to the auctions is held back, yet their home must open meanwhile. The card is
  // awaited only after the answer is let through.
  await whileUnanswered({ path: '/external/auction/auth' }, async () => {
    await byId(renter, 'auction-account-btn').click();
    await byId(renter, 'auctions-home').waitFor();
  });
  await byId(renter, 'auction-card-90401').waitFor();
  // Each event must have been sent exactly once and with the bidder's id. A visit counted too
  // early would add an entry without it.
  for (const name of ['qja_auctions_home', 'qja_live_auctions'])
    assert.deepEqual(
      (await eventsNamed(renter, name)).map(({ user_id }) => user_id),
      [4186],
      name,
    );

  await chooseAgency(looker, 'Liwa');
  await byId(looker, 'account-switcher-profile-icon').click();
  // Wait for the panel to be drawn first; only then does the absence of both ways to the auctions
  // mean something.
  await byId(looker, 'manage-account-btn').waitFor();
  assert.equal(await byId(looker, 'auction-account-btn').or(byId(looker, 'auction-banner')).count(), 0);
});

test('a bidder is not led to register anew while the details are on their way', async () => {
  const page = await open({ as: EMPLOYEE });
  await byId(page, 'account=selection-0').waitFor();
  const banner = byId(page, 'auction-banner');
  // While the details are held back, the app cannot know that this agency already has a bidder.
  // force skips Playwright's checks, so the press is made even if the banner is not ready for it.
  await whileUnanswered({ path: DETAILS }, async () => {
    await chooseAgency(page, 'Palm Deira');
    await banner.click({ force: true });
  });
  await banner.click();
  await byId(page, 'auctions-home').waitFor();
});
