/*
 * Drives the call list of a dealer in a real browser and checks both what the page shows and what
 * it asks of the back end. The journeys share one pattern: open signs an account in, openCalls
 * walks to the list, control arranges what the sandbox answers, and requests or asked tell what
 * was sent. Sounds cannot be seen on the page, so listen puts a probe into it, which has to be
 * there before the first press of Play. The rest is read from the rows, which are addressed by
 * their position in the list.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { scrollUntil } from './support/finger';
import { atRest, readToast, until } from './support/waiting';

const { open, changeUser, control, requests, asked } = useApp();

const CALLS = '/dealer/v2/leads/calltrackings/';
const RECORDINGS = '/dealer/v1/leads/calltrackings/';
const RENEWAL = '/en/auth/refresh_token/';

const call = (page: Page, index: number) => byId(page, `calltracking-item-${index}`);
const button = (page: Page, index: number, name: string) => call(page, index).getByRole('button', { name });

async function openCalls(page: Page) {
  await byId(page, 'tab-LeadsScreen').click();
  await byId(page, 'goto-call-tracking').click();
}

/** Tells of each sound that the browser was asked to play whether it is running, and has got somewhere. */
async function listen(page: Page) {
  const sounds = await page.evaluateHandle(() => {
    // A Set keeps the order of insertion and takes each element once. A place in the expected list
    // therefore stands for one sound, in the order of their first start, and a resumed sound gets
    // no second place.
    const started = new Set<HTMLMediaElement>();
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      started.add(this);
      return play.call(this);
    };
    return started;
  });
  const running = () =>
    sounds.evaluate(all => [...all].map(sound => !sound.paused && sound.currentTime > 0.3));
  // Both arrays are compared as text, such as "false,true", so a sound too many or too few fails
  // as well as a wrong state.
  return (...expected: boolean[]) => until(async () => `${await running()}` === `${expected}`);
}

test('recordings play one at a time, at the first press, and fall silent with their screen', async () => {
  const page = await open({ as: 'dealer@sandbox.example' });
  await openCalls(page);
  await call(page, 2).getByText('Not Answered').waitFor();
  const hears = await listen(page);
  // Opening the list must not fetch recordings; that is left to the press.
  assert.deepEqual(await requests(RECORDINGS), []);

  await control('faults', { path: RECORDINGS, held: true });
  await control('faults', {
    path: RECORDINGS,
    status: 200,
    text: '<html>Sign in to the hotel network</html>',
    times: 2,
  });
  await button(page, 0, 'Play').click();
  await asked(RECORDINGS);
  // A browser keeps a second request for the same recording waiting until the first has ended.
  const ended = page.waitForEvent('requestfailed', { timeout: 15_000 });
  await button(page, 1, 'Play').click();
  await ended;
  await readToast(page, 'Audio file not playable');
  await button(page, 0, 'Play').click();
  // One entry in the list means that the two attempts before left no sound of their own behind.
  await hears(true);
  await button(page, 1, 'Play').click();
  await hears(false, true);
  await button(page, 0, 'Play').click();
  // Coming back to row 0 after another recording starts a third sound, while the pause further
  // down is followed by a resumption of that same third one.
  await hears(false, false, true);

  await button(page, 0, 'Pause').click();
  await hears(false, false, false);
  const slider = call(page, 0).getByRole('slider');
  // Three quarters along: on a slider 200 pixels wide the click lands at 150. The little that
  // remains is soon played to its end.
  const jump = async () =>
    slider.click({ position: { x: (await slider.boundingBox())!.width * 0.75, y: 8 } });
  await jump();
  await slider.press('ArrowLeft');
  await until(async () => Number(await slider.getAttribute('aria-valuenow')) < 1000);
  await jump();
  await button(page, 0, 'Play').click();
  await hears(false, false, true);
  // Having reached the end, the slider goes back to the start by itself.
  await until(async () => (await slider.getAttribute('aria-valuenow')) === '0');

  // Its row serves other calls meanwhile.
  await button(page, 1, 'Play').click();
  await hears(false, false, false, true);
  await scrollUntil(page, () => call(page, 25).count());
  // A row that took its playing state along to another call would show a Pause button here.
  assert.equal(await page.getByRole('button', { name: 'Pause' }).count(), 0);
  await byId(page, 'page-back-btn').click();
  await hears(false, false, false, false);
});

test('a recording that comes without its length plays to its end', async () => {
  const page = await open({ as: 'dealer@sandbox.example' });
  await openCalls(page);
  const slider = call(page, 3).getByRole('slider');
  await button(page, 3, 'Play').click();
  await call(page, 3)
    .getByText(/00:0[1-9]/)
    .waitFor();
  await button(page, 3, 'Pause').click();
  // Without a known length there is nothing to measure a position against, so no slider is
  // offered, not even in a pause.
  assert.equal(await slider.count(), 0);
  await button(page, 3, 'Play').click();
  // Pause has to be seen first. The Play button from before the press could otherwise satisfy the
  // next wait, although nothing has been played to its end.
  await button(page, 3, 'Pause').waitFor();
  await button(page, 3, 'Play').waitFor();
  // Once the recording has run through, its length is known and the slider appears.
  await slider.waitFor();
});

test('the token is renewed while the screen is open, without a redrawing, and the calls are kept', async () => {
  const page = await open({ as: 'dealer@sandbox.example' });
  // Installed before the screen opens, so that the timers it starts obey the clock that is moved
  // by hand below.
  await page.clock.install();
  await openCalls(page);
  await call(page, 0).getByText('+971505550142').waitFor();
  await asked(CALLS, 2);
  await atRest(page);

  const changes = await call(page, 0).evaluateHandle(row => {
    // The array stays in the page and goes on filling; the handle reads it after the renewals.
    const seen: MutationRecord[] = [];
    const everything = { subtree: true, childList: true, attributes: true, characterData: true };
    new MutationObserver(records => seen.push(...records)).observe(row, everything);
    return seen;
  });
  const renewals = async () => (await requests(RENEWAL)).length;
  const before = await renewals();
  // One jump fires a due timer at most once, however far it goes, so the clock is moved in steps
  // until two more renewals are counted.
  await until(() => page.clock.fastForward(4000).then(async () => (await renewals()) >= before + 2));
  assert.equal(await changes.evaluate(seen => seen.length), 0);

  await byId(page, 'page-back-btn').click();
  await byId(page, 'goto-call-tracking').waitFor();
  await atRest(page);
  const [renewed, loaded] = [await renewals(), (await requests(CALLS)).length];
  await page.clock.fastForward(9000);
  await byId(page, 'goto-call-tracking').click();
  await call(page, 0).waitFor();
  // Equal counts show two things: no renewal goes on after the screen is left, and coming back
  // shows the calls without loading them again.
  assert.deepEqual([await renewals(), (await requests(CALLS)).length], [renewed, loaded]);

  await page.setViewportSize({ width: 1440, height: 900 });
  await page.getByText('Recording', { exact: true }).waitFor();
  assert.equal(await button(page, 0, 'Call').count(), 0);
});

test('rights and package decide what is shown, anew for each account', async () => {
  const page = await open({ as: 'credits@sandbox.example' });
  await openCalls(page);
  await page.getByText('Call tracking is currently inactive').waitFor();
  // Without the package the list is not even asked for.
  assert.deepEqual(await requests(CALLS), []);

  await changeUser(page, 'employee@sandbox.example');
  const choose = async (name: string) => {
    await page.getByRole('radio', { name }).click();
    await byId(page, 'account-selection-btn').click();
  };
  await choose('Sharjah City Cars');
  await openCalls(page);
  await call(page, 0).getByText('+971505550142').waitFor();
  await byId(page, 'page-back-btn').click();
  await byId(page, 'tab-account').click();
  await byId(page, 'account-info-manage-users').click();

  await choose('Emirates Prestige');
  await byId(page, 'tab-LeadsScreen').click();
  await page.getByText('Omar Haddad').first().click();
  await readToast(page, 'You do not have access to view the details of any leads');

  await byId(page, 'goto-call-tracking').click();
  await call(page, 0).getByText('Phone Number: XXXXXXXXXXXXX').waitFor();
  // Calls kept from the account before would still show their numbers here.
  assert.equal(await page.getByText('+971').count(), 0);
  const accounts = (await requests(CALLS)).map(({ headers }) => headers['selected-agent-user-id']);
  // Two different ids in the headers: the second account has loaded its own list under its own
  // name.
  assert.equal(new Set(accounts).size, 2);
  // The masked number is still dialled in full. The wait precedes the press so that the request
  // cannot slip by.
  const dialled = page.waitForRequest('tel:+971505550142');
  await button(page, 0, 'Call').click();
  await dialled;
});
