/*
 * Drives the account tab in a browser: the sections each kind of account gets, the choice of city
 * and language, and the deletion of an account. Through control a test changes flags, accounts or
 * answers of the back end, then works the page by its test ids. The outcome is read from the
 * screen, from localStorage and from the requests that arrived. Sections are compared as one
 * string of names, so a missing section and a surplus one both fail the same assertion.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { pull } from './support/finger';
import { eventsNamed } from './support/services';
import { stored, traces } from './support/session';
import { becomes, readToast, until } from './support/waiting';

const { open, changeUser, control, requests, whileUnanswered } = useApp();

const DEALER = 'dealer@sandbox.example';
const DELETION = '/dealer/v1/remove-account/';

/**
 * The key travels as an argument because the function runs in the page and cannot see the test's
 * variables. A key that is absent gives null.
 */
const kept = (page: Page, key: string) => page.evaluate(name => localStorage.getItem(name), key);

/**
 * sectionsOf reports names in the order of these entries, not in their order on screen, so the
 * expected strings must follow it too.
 */
const SECTIONS = {
  settings: 'account-info-view-container',
  figure: 'account-info-dealer-stat-count',
  photography: 'photography-services',
  banner: 'notification-banner',
  manager: 'account-info-account-manager',
  users: 'account-info-manage-users',
  help: 'help-center-one-package',
  logout: 'logout-btn',
};

/**
 * Counting does not wait for anything, so the agent's name must be there first; otherwise a tab
 * still being drawn would seem to lack sections.
 */
async function sectionsOf(page: Page) {
  await byId(page, 'tab-account').click();
  await byId(page, 'agent-name').waitFor();
  const shown = [];
  for (const [name, testID] of Object.entries(SECTIONS))
    if (await byId(page, testID).count()) shown.push(name);
  return shown.join(' ');
}

test('each kind of account has its own sections, and a pull brings them up to date', async () => {
  await control('flags', { da_show_spin_photography_form: true });
  const [page, desk] = await Promise.all([
    open({ as: 'rental@sandbox.example' }),
    open({ as: DEALER, desk: true }),
  ]);
  assert.equal(await sectionsOf(page), 'manager logout');
  await changeUser(page, 'credits@sandbox.example');
  assert.equal(await sectionsOf(page), 'settings figure banner manager users logout');
  await changeUser(page, DEALER);
  assert.equal(await sectionsOf(page), 'settings photography banner manager users help logout');
  assert.equal(await sectionsOf(desk), 'settings photography users help logout');
  await byId(desk, SECTIONS.settings).click();
  await desk.getByText('Layla Haddad').waitFor();
  assert.equal(await byId(desk, 'delete-account-btn').count(), 0);

  // Only the back end knows of this change until the page is pulled. The manager's disappearance
  // then shows that the new details have arrived, and the sections can be counted.
  const auto_agent = { agent_type: 'F', phone_number: null, representative: null };
  await control('account', { email: DEALER, set: { accounts: { auto_agent } } });
  await pull(page);
  await byId(page, SECTIONS.manager).waitFor({ state: 'detached' });
  assert.equal(await sectionsOf(page), 'settings banner users help logout');
  await byId(page, SECTIONS.settings).click();
  await page.getByText('Unavailable').waitFor();
});

async function pick(page: Page, row: string, name: string) {
  await byId(page, row).click();
  await page.getByRole('radio', { name }).click();
  await byId(page, 'options-apply-btn').click();
}

test('the city is kept, and the language holds for both sides of the app', async () => {
  const page = await open({ as: DEALER });
  // The English wording has to be in the stored cache before the language changes. Only then does
  // the Arabic wording below prove that the stored answer was replaced.
  await until(async () =>
    (await kept(page, stored('REACT_QUERY_OFFLINE_CACHE')))?.includes('Needs Attention'),
  );
  await byId(page, 'tab-account').click();
  await pick(page, 'select-city-nav-btn', 'Ajman');
  await byId(page, 'select-city-nav-btn').getByText('Ajman').waitFor();
  assert.equal((await eventsNamed(page, 'change_city'))[0]?.value, 'Ajman');

  // The change of language reloads the page. The wait for the load starts before the choice is
  // made, so that a quick reload is not missed.
  await Promise.all([page.waitForEvent('load'), pick(page, 'account-lang-nav-btn', 'العربية')]);
  // What the back end has worded is asked for again.
  await byId(page, 'listings-summary').getByText('أداء ضعيف').waitFor();
  await byId(page, 'tab-account').getByText('الحساب').click();
  assert.match((await kept(page, 'locale'))!, /"locale":"ar"/);
  await byId(page, 'select-city-nav-btn').getByText('عجمان').click();
  await byId(page, 'options-reset-btn').click();
  await byId(page, 'select-city-nav-btn').getByText('كل المدن').waitFor();
  // Resetting removes the entry altogether instead of storing a value that means all cities.
  assert.equal(await kept(page, stored('selected_city')), null);

  await byId(page, 'logout-btn').click();
  // The second press lands while the first is at work and must not disturb the way out.
  await byId(page, 'logoutsheet-logout-action-btn').dblclick();
  await byId(page, 'onboarding-carousel').waitFor();
});

test('a refused deletion changes nothing; one that is done signs the dealer out', async () => {
  const page = await open({ as: DEALER });
  await byId(page, 'tab-account').click();
  await byId(page, SECTIONS.settings).click();
  await byId(page, 'delete-account-btn').click();

  // The refusal comes with status 200, so the app has to read success in the body to notice it.
  await control('faults', {
    path: DELETION,
    status: 200,
    body: { success: false, errors: 'Payments pending' },
  });
  await byId(page, 'delete-account-confirm-btn').click();
  await readToast(page, /went wrong/i);
  assert.ok(await kept(page, stored('access_token')));

  await whileUnanswered({ path: DELETION }, () => byId(page, 'delete-account-confirm-btn').dblclick());
  await page.getByText('Account deleted successfully').waitFor();
  // Whoever closes the app now leaves nothing to the next user.
  await becomes(() => traces(page), []);
  // The message is still open, so the clearing of the session did not wait for its button. The
  // carousel then follows without a press.
  assert.equal(await byId(page, 'delete-account-done-btn').count(), 1);
  await byId(page, 'onboarding-carousel').waitFor();
  // One request was refused and one was granted. The double press adds one request, not two, which
  // makes 1 + 1 = 2.
  assert.equal((await requests(DELETION)).length, 2);
});
