/*
 * Tests how a dealer adds, changes and removes employees, and what the app makes of answers that
 * are late, out of order or refusals. The first test keeps two pages open, the dealer's and the
 * recruit's, and the recruit signs in anew after each change to get the rights that now apply. The
 * others hold back or replace answers of the back end and check what the dealer then sees. One of
 * them counts the address checks, so a further address entered there would shift its numbers.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { byId, useApp } from './support/app';
import { allTappable, tapPlaceOf } from './support/finger';
import { eventsNamed } from './support/services';
import { becomes, readToast, until } from './support/waiting';

const { open, changeUser, control, requests, asked, whileUnanswered } = useApp();

const DEALER = 'dealer@sandbox.example';
const RECRUIT = 'new@sandbox.example';
const STAFF = '/dealer/v1/accounts/';
const CHECK = '/dealer/v1/check_email_existence/';
const ERROR = /went wrong/i;

const rowOf = (page: Page, name: string) => page.getByTestId(/^user-row-/).filter({ hasText: name });
/**
 * Takes the visible one, as a step of the form that is covered may still hold a button with this
 * id.
 */
const next = (page: Page) => byId(page, 'user-next-action-btn').filter({ visible: true });
const dialogButton = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name });
const roleField = (page: Page) => page.getByRole('textbox', { name: 'Role' });
const emailField = (page: Page) => page.getByRole('textbox', { name: 'Email Address' });

async function showUsers(page: Page) {
  await byId(page, 'tab-account').click();
  await byId(page, 'manage-users-btn').click();
}

async function enterEmail(page: Page, email: string) {
  await emailField(page).fill(email);
  // Moves the focus away from the address, as someone does who goes on to the next field. The
  // tests then wait for what the check of the address brings.
  await roleField(page).focus();
}

/** The rights that the app was given when the recruit signed in. */
async function signInAsRecruit(page: Page) {
  // The wait starts before the sign-in, since an answer that came earlier would be missed. It is
  // awaited only afterwards.
  const answer = page.waitForResponse(/\/dealer\/v2\/accounts\//);
  await changeUser(page, RECRUIT);
  const { payload } = (await (await answer).json()) as {
    payload?: { permission_group_id: object[] }[];
  };
  // Undefined means that the answer held no account, which is what the recruit gets after being
  // removed.
  return payload?.[0]?.permission_group_id;
}

test('an employee is added, changed and removed, and has just those rights each time', async () => {
  const [page, theirs] = await Promise.all([open({ as: DEALER }), open()]);
  await showUsers(page);
  await page.getByText('Total users: 3').waitFor();
  // `count` does not wait, so the total above has to be there first to show that the list has been
  // loaded.
  assert.equal(await rowOf(page, 'Layla Haddad').count(), 0);

  await byId(page, 'add-user').click();
  await enterEmail(page, RECRUIT);
  // The blanks around the role are typed on purpose: the request below must carry plain `Sales`.
  await roleField(page).fill(' Sales ');
  await next(page).click();
  await page.getByRole('radio', { name: 'View', checked: true }).waitFor();
  await whileUnanswered({ path: `${STAFF}attach_employee/` }, async () => {
    // Presses twice while the first answer is still out. The list of requests below has to hold
    // exactly one, so the second press may send nothing.
    await next(page).dblclick();
    // Another right would not be in what is being saved.
    await tapPlaceOf(page.getByRole('radio', { name: 'Manage' }));
    assert.ok(await page.getByRole('radio', { name: 'View' }).isChecked());
  });
  await readToast(page, 'User added successfully');
  await rowOf(page, 'Lina Barakat').getByText('View').waitFor();
  await becomes(() => byId(page, 'view-access').textContent(), '2/4');
  const added = (await requests(`${STAFF}attach_employee/`)).map(({ body }) => body);
  assert.deepEqual(added, [{ role: 'Sales', group: 21, employee: RECRUIT, active: 1 }]);

  assert.equal((await signInAsRecruit(theirs))?.length, 2);
  await byId(theirs, 'account-selection-btn').click();
  await byId(theirs, 'tab-overview').waitFor();
  await byId(theirs, 'tab-account').click();
  await byId(theirs, 'agent-name').getByText('Palm Gate Motors').waitFor();
  await theirs.getByText('Account Switch').waitFor();
  // These must be absent for an employee with the right to view. The text awaited above shows that
  // the tab is drawn, without which a count of zero would prove nothing.
  for (const owners of [
    'notification-btn',
    'account-info-view-container',
    'notification-preferences-nav-btn',
  ]) {
    assert.equal(await byId(theirs, owners).count(), 0, owners);
  }

  await rowOf(page, 'Lina Barakat').getByTestId('edit-user-btn').click();
  assert.equal(await emailField(page).isEditable(), false);
  await next(page).click();
  await page.getByRole('radio', { name: 'Manage' }).click();
  await next(page).click();
  await readToast(page, 'Your changes have been updated');
  await rowOf(page, 'Lina Barakat').getByText('Manage').waitFor();
  // The recruit's page is signed in again to receive the new right. With it the button appears
  // that was missing before.
  await signInAsRecruit(theirs);
  await byId(theirs, 'account-selection-btn').click();
  await byId(theirs, 'notification-btn').waitFor();

  await rowOf(page, 'Lina Barakat').getByTestId('delete-user-btn').click();
  await dialogButton(page, 'Confirm').click();
  await page.getByText('User account deleted successfully.').waitFor();
  await dialogButton(page, 'Close').click();
  await page.getByText('Total users: 3').waitFor();
  // The event carries the right that the employee had last, not the one given at first.
  assert.equal((await eventsNamed(page, 'delete_user'))[0]?.value, 'manage');
  assert.equal(await signInAsRecruit(theirs), undefined);
});

test('an employee who is opened again before a change is saved is shown with it', async () => {
  const page = await open({ as: DEALER });
  const omar = rowOf(page, 'Omar Khan');
  const back = () => byId(page, 'page-back-btn').last().click();
  await showUsers(page);
  await omar.getByTestId('edit-user-btn').click();
  await roleField(page).fill('Driver');
  await next(page).click();
  await page.getByRole('radio', { name: 'View' }).click();
  // While the change is being saved, the dealer goes back to the list and opens the same employee
  // again. The form has to show that it is waiting, and after the answer it must hold the new role
  // and right instead of the old ones.
  await whileUnanswered({ path: `${STAFF}update_employee/` }, async () => {
    await next(page).click();
    await back();
    await back();
    await omar.getByTestId('edit-user-btn').click();
    await page.getByRole('progressbar').waitFor();
  });
  await becomes(() => roleField(page).inputValue(), 'Driver');
  await next(page).click();
  await page.getByRole('radio', { name: 'View', checked: true }).waitFor();
});

test('only the newest answer about an address counts, and a failed check is no refusal', async () => {
  const page = await open({ as: DEALER, desk: true });
  await showUsers(page);
  await byId(page, 'add-user').click();
  // A blank address is turned down without asking the back end, which the count of requests
  // further down relies on.
  await enterEmail(page, ' ');
  await page.getByText('Required').waitFor();

  // Of the four, the last one is refused by its status.
  await control('faults', { path: CHECK, skip: 3, status: 404, body: { detail: 'Not found.' } });
  for (const email of [DEALER, 'sara@sandbox.example', 'credits@sandbox.example', 'nobody@sandbox.example']) {
    await emailField(page).fill(email);
    await next(page).click();
    await page.getByText('Not able to add this user').waitFor();
    await dialogButton(page, 'Close').click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    // Closing the dialog empties the field, so each round starts from nothing.
    await becomes(() => emailField(page).inputValue(), '');
  }

  await control('faults', { path: CHECK, status: 500, body: { detail: 'Down' } });
  await enterEmail(page, RECRUIT);
  await readToast(page, ERROR);

  await control('faults', { path: CHECK, held: true });
  await enterEmail(page, 'nobody@sandbox.example');
  // Four addresses in the loop, one failed check and this one make six. Waiting for it ensures
  // that the held answer belongs to this address and not to the recruit's.
  await asked(CHECK, 6);
  await enterEmail(page, RECRUIT);
  await control('release');
  // A request has a status once it is answered. With all seven answered, the late refusal of the
  // former address has arrived too and had its chance to open the dialog.
  await until(async () => (await requests(CHECK)).filter(({ status }) => status).length === 7);
  await next(page).click();
  await page.getByRole('radio', { name: 'View' }).waitFor();
  assert.equal(await page.getByText('Not able to add this user').count(), 0);
  await byId(page, 'user-cancel-action-btn').filter({ visible: true }).click();
  await page.getByText('Total users: 3').waitFor();
});

test('what is being typed does not answer the dialog that opens meanwhile', async () => {
  const page = await open({ as: DEALER, desk: true });
  await showUsers(page);
  await byId(page, 'add-user').click();
  await whileUnanswered({ path: CHECK }, async () => {
    await enterEmail(page, 'nobody@sandbox.example');
    // As for pasting. On a Mac the menu keeps the button's release to itself.
    await roleField(page).hover();
    await page.mouse.down({ button: 'right' });
    await page.keyboard.type('Sales');
  });
  const close = dialogButton(page, 'Close');
  await close.waitFor();
  await allTappable(page);
  // A blank or Enter would press a button that has the focus, so the dialog must not open with the
  // focus on one.
  await page.keyboard.type(' manager ');
  await page.keyboard.press('Enter');
  // The address would be gone if the dialog had been answered.
  assert.equal(await emailField(page).inputValue(), 'nobody@sandbox.example');

  // Only a deliberate step to the button lets Enter close the dialog.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await close.waitFor({ state: 'detached' });
  assert.equal(await emailField(page).inputValue(), '');
  // Whoever was typing goes on where they were.
  await page.keyboard.type(' manager');
  assert.equal(await roleField(page).inputValue(), 'Sales manager');
});

test('what the back end refuses never reads as done', async () => {
  const page = await open({ as: DEALER });
  await showUsers(page);

  // A refusal can come as an error within a successful status or as a failing status with an empty
  // body. Both must lead to the same toast, and neither may be recorded as a deletion.
  for (const fault of [
    { status: 200, body: { errors: 'In use' } },
    { status: 400, body: {} },
  ]) {
    await control('faults', { path: `${STAFF}detach_employee/`, ...fault });
    await rowOf(page, 'Sara Mansour').getByTestId('delete-user-btn').click();
    await dialogButton(page, 'Confirm').click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await readToast(page, ERROR);
  }
  assert.deepEqual(await eventsNamed(page, 'delete_user'), []);

  await rowOf(page, 'Omar Khan').getByTestId('edit-user-btn').click();
  // One character more than the limit of 100. The first step lets it pass, and the toast comes
  // only on saving.
  await roleField(page).fill('x'.repeat(101));
  await roleField(page).press('Enter');
  await page.getByRole('radio', { name: 'Edit', checked: true }).waitFor();
  await next(page).click();
  await readToast(page, 'Max characters limit for Role is 100');
  // An empty body does not confirm anything, so it reads as an error in spite of status 200. The
  // message about the account has a toast of its own.
  for (const [body, toast] of [
    [{}, ERROR],
    [{ errors: 'Account is not active' }, 'User no longer exists'],
  ] as const) {
    await control('faults', { path: `${STAFF}update_employee/`, status: 200, body });
    await next(page).click();
    await readToast(page, toast);
  }
  // The list still shows the former role after three refused attempts.
  await rowOf(page, 'Omar Khan').getByText('Stock manager').waitFor();
});
