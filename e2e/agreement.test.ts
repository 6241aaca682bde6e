/*
 * Follows a bidder through signing the auction agreement and paying the deposit, with the failures
 * that can come between. A signature, drawn or typed, goes to the back end inside a PDF, which the
 * tests fetch again to see where its pictures lie. Payment runs in a frame of its own, reached
 * from a list of deposits. Accounts are changed in the back end while the app is open, so that the
 * app's record and the back end's disagree at chosen moments.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { picturesOf } from '../test/picturesOf';
import { byId, useApp } from './support/app';
import { readToast } from './support/waiting';

const { open, control, requests, origin, whileUnanswered } = useApp();

const SIGN = '/dealer/v1/agreement/sign/';
const DETAILS = '/dealer/v2/get-user-informations/';
const DEPOSITS = '/dealer/v1/auction_profile/get_auction_deposits/';

/** Where each page of the signed agreement that arrived last shows pictures. */
async function signedPages() {
  // Takes the latest request to sign, so call it once the request has arrived. The file is stored
  // by the back end, and its href is relative to the origin.
  const { agreement_id: id, signed_agreement: file } = (await requests(SIGN)).at(-1)!.body as {
    agreement_id: string;
    signed_agreement: { name: string; type: string; href: string };
  };
  assert.deepEqual([file.name, file.type], [`${id}.pdf`, 'application/pdf']);
  return picturesOf(await (await fetch(origin() + file.href)).arrayBuffer());
}

/**
 * Expects the agreement to be open. Hovering first brings the pad into view and waits until it
 * holds still, so the box measured next is where the pad stays.
 */
async function signByHand(page: Page) {
  await byId(page, 'auction-agreement-btn').click();
  const pad = byId(page, 'auction-sign-sgnature-pad');
  await pad.hover({ position: { x: 60, y: 60 } });
  const { x, y } = (await pad.boundingBox())!;
  await page.mouse.down();
  // Draws a wave of 20 points, 8 pixels apart: from x + 60 to x + 60 + 19 × 8 = x + 212, swinging
  // up to 25 pixels to either side.
  for (let i = 0; i < 20; i++) await page.mouse.move(x + 60 + i * 8, y + 60 + 25 * Math.sin(i / 2));
  await page.mouse.up();
  await byId(page, 'signature-confirm').click();
}

/**
 * Returns how often the documents have been asked for so far, which tells the caller whether the
 * app loaded them again or used what it kept.
 */
async function openSignedAgreement(page: Page) {
  await byId(page, 'account-switcher-profile-icon').click();
  await byId(page, 'auction-agreement-link').click();
  await page.locator('canvas').last().waitFor();
  return (await requests('/dealer/v1/get-user-documents/')).length;
}

test('a dealer signs a newer agreement by hand before anything else, and finds it in the place of the old one', async () => {
  const email = 'agreement@sandbox.example';
  // Sets which version the account has agreed to. With v4 the app opens as usual; with v3 it asks
  // for a new signature first.
  const agree = (active_agreement_code: string) =>
    control('account', { email, set: { accounts: { auction_profile: { active_agreement_code } } } });

  await agree('v4');
  const page = await open({ as: email });
  assert.equal(await openSignedAgreement(page), 1);
  // The old document must be in storage before the reload. Otherwise the second count below would
  // not show that a kept answer was replaced.
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('document-viewer'));

  await agree('v3');
  await page.reload();
  await byId(page, 'sign-new-agreement-btn').click();
  const address = 'https://sellvane.example/auctions/';
  // The link opens in another tab, so the request is awaited on the context and not on the page.
  const opened = page.context().waitForEvent('request', request => request.url() === address);
  await page.getByRole('link', { name: address }).click();
  await opened;
  await page.bringToFront();

  await byId(page, 'auction-agreement-btn').click();
  // Confirms an empty pad, which has to bring the reminder instead of a signature.
  await byId(page, 'signature-confirm').click();
  const reminder = page.getByText('Please add a signature');
  await reminder.waitFor();
  await page.keyboard.press('Escape');
  await signByHand(page);
  await reminder.waitFor({ state: 'detached', timeout: 2000 });
  await byId(page, 'auction-agreement-btn').click();

  assert.equal(await openSignedAgreement(page), 2);
  // The first page holds no picture and the second holds one, the signature, 150 by 50 at (100,
  // 170).
  assert.deepEqual(await signedPages(), [[], [{ x: 100, y: 170, width: 150, height: 50 }]]);
});

test('a typed signature outlives failures on the way, and leads a new bidder to the deposits', async () => {
  const email = 'bidder@sandbox.example';
  // Without an auction profile this account counts as a new bidder and gets the choice of account
  // kind.
  await control('account', { email, set: { accounts: { auction_profile: null } } });
  const page = await open({ as: email, language: 'ar' });
  await byId(page, 'select-account-auction_account').click();
  await byId(page, 'select-account-btn').click();
  // Limited to POST, so that reading from paths that begin the same way, such as DEPOSITS, is left
  // alone.
  await control('faults', { path: '/dealer/v1/auction_profile/', method: 'POST', status: 400, body: {} });
  await byId(page, 'get-approved-btn').click();
  // Any text will do here; what matters is that a failure is reported and the agreement does not
  // open.
  await readToast(page, /./);
  assert.equal(await byId(page, 'auction-agreement-btn').count(), 0);
  await control('faults', { path: '/documents/', status: 503, text: 'Busy' });
  await byId(page, 'get-approved-btn').click();
  await byId(page, 'load-again-btn').click();
  await page.locator('canvas').first().waitFor();

  await byId(page, 'auction-agreement-btn').click();
  await byId(page, 'signature_modal_type').click();
  await byId(page, 'auction-sign-sgnature-input-press').click();
  await page.keyboard.type(' Abdulrahman Al Falasi');
  await byId(page, 'signature-confirm').click();

  // The signature is refused once. The next press sends it again without typing, so it must have
  // survived the failure.
  await control('faults', { path: SIGN, status: 400, body: { errors: ['Unreadable'] } });
  await byId(page, 'auction-agreement-btn').click();
  await byId(page, 'general-toast').waitFor();
  await whileUnanswered({ path: SIGN }, async () => {
    await byId(page, 'auction-agreement-btn').click();
    // Pressed while the signature is on its way, this must not leave the page.
    await byId(page, 'page-back-btn').last().click();
    assert.ok(await byId(page, 'auction-agreement-btn').isVisible(), 'nobody leaves while they sign');
  });

  await byId(page, 'auction-package-container').first().waitFor();
  assert.equal((await requests(SIGN)).length, 2);
  // The typed name is wider than the drawn signature, 315 against 150, but has the same height and
  // corner.
  assert.deepEqual(await signedPages(), [[], [{ x: 100, y: 170, width: 315, height: 50 }]]);
});

test('a bidder who must pay a deposit again after signing is not thanked for it before', async () => {
  const email = 'agreement@sandbox.example';
  const page = await open({ as: email });
  await byId(page, 'sign-new-agreement-btn').click();
  // Set after the app has loaded the account, so only the back end knows that a payment is due.
  await control('account', { email, set: { accounts: { auction_profile: { status: 'payment_pending' } } } });
  await signByHand(page);
  // The app's own record still says that the account is active.
  await whileUnanswered({ path: DETAILS }, async () => {
    await byId(page, 'auction-agreement-btn').click();
    await byId(page, 'auction-package-container').first().waitFor();
  });
  await byId(page, 'auction-package-container').first().click();
  await page.frameLocator('iframe').getByText('Pay', { exact: true }).waitFor();
});

test('a bidder whose dealer account sleeps pays the deposit', async () => {
  const email = 'deposit@sandbox.example';
  const page = await open({
    as: email,
    // The route is in place before the app starts, so it catches the first request for details
    // too. It lets the back end answer, keeps the auction profile and sends it on as a 403, as for
    // a sleeping dealer account.
    prepare: tab =>
      tab.route(/get-user-informations/, async route => {
        const { auction_profile } = (await (await route.fetch()).json()).accounts;
        await route.fulfill({ status: 403, json: { error_code: 40001, auction_profile } });
      }),
  });
  await byId(page, 'select-account-auction_account').click();
  await byId(page, 'select-account-btn').click();
  await byId(page, 'complete-payment-btn').click();
  // Locators are looked up anew at each use, so these two can be made before their elements exist
  // and used again after the way back.
  const [deposit, pay] = [
    byId(page, 'auction-package-container').first(),
    page.frameLocator('iframe').getByText('Pay', { exact: true }),
  ];
  await deposit.click();
  await pay.waitFor();
  await byId(page, 'page-back-btn').last().click();

  // It is paid elsewhere meanwhile.
  await control('account', { email, set: { accounts: { auction_profile: { status: 'active' } } } });
  // The same deposit is pressed again and leads to the thanks without a payment in the frame.
  await deposit.click();
  await page.getByText('We have successfully received your payment.').waitFor();
});

test('a deposit is paid once, after a refusal, a declined card and a change of mind', async () => {
  const email = 'deposit@sandbox.example';
  const page = await open({ as: email });
  await byId(page, 'account-switcher-profile-icon').click();
  await byId(page, 'auction-account-btn').click();
  await control('faults', { path: DEPOSITS, status: 500, body: { detail: 'Busy' } });
  await byId(page, 'complete-payment-btn').click();
  await byId(page, 'load-again-btn').click();
  // Finds a deposit by its name, since all of them share one test id.
  const deposit = (name: string) => byId(page, 'auction-package-container').filter({ hasText: name });
  const checkout = page.frameLocator('iframe');

  await deposit('Gold').click();
  await checkout.getByText('Gold: AED 20,000').waitFor();
  // The change of mind: leaving the checkout of Gold must not stand in the way of paying Silver.
  await byId(page, 'page-back-btn').last().click();

  await deposit('Silver').click();
  await checkout.getByText('Use a card that is declined').click();
  // A declined card ends the checkout with a message, and the deposit can be chosen afresh.
  await page.getByText('Payment failed. Please try again.').waitFor();

  await deposit('Silver').click();
  await checkout.getByText('Pay', { exact: true }).click();
  const thanks = page.getByText('We have successfully received your payment.');
  await thanks.waitFor();
  await byId(page, 'page-back-btn').click();
  await byId(page, 'tab-listings').waitFor();

  // The bank has not told the marketplace yet, and the dealer comes back to see.
  await control('account', { email, set: { accounts: { auction_profile: { status: 'payment_pending' } } } });
  // The app has to start anew to learn that the account is marked as unpaid again.
  await page.reload();
  await byId(page, 'account-switcher-profile-icon').click();
  await byId(page, 'auction-account-btn').click();
  await byId(page, 'complete-payment-btn').click();
  // Silver was paid above, so choosing it again has to end in the thanks, with no second payment.
  await deposit('Silver').click();
  await thanks.waitFor();

  // The address of the checkout opens the session: nobody else may learn it.
  const kept = await page.evaluate(() => JSON.stringify([{ ...localStorage }, window.__sellvane]));
  // The text searched holds all of localStorage and what the app left in window.__sellvane, so one
  // check covers both places.
  assert.ok(!kept.includes('auction-checkout'));
});
