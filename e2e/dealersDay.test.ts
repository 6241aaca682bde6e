/*
 * Takes one dealer through a working day on a single page: a listing is made Premium, its lead is
 * read, an auction is won and the car is booked. Then the same page is logged out and another
 * dealer logs in, and the test looks for anything of the first one that is still drawn, stored,
 * listened to or sent. Each helper ends on a screen from which the next can go on, so their order
 * matters. The ad's test id goes from the first helper to the second and ends among the marks to
 * look for.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { auctionProfile } from '../sandbox/world/dealers';
import { byId, type SeenRequest, shown, useApp } from './support/app';
import { goBackFrom, listeners } from './support/auctions';
import { fillReceiver, pickFromGallery, picture, proceedTo } from './support/booking';
import { balanceBecomes, balanceOf, figureOf, readResult } from './support/listings';
import { logIn, logOut, stored, traces } from './support/session';
import { atRest, until } from './support/waiting';

const { open, control, requests } = useApp();

const DEALER = 'dealer@sandbox.example';
const NEXT = 'credits@sandbox.example';
/**
 * Once `NEXT` is logged in, the last part of the test accepts no other user than this one among
 * the listeners.
 */
const NEXT_BIDDER = 4183;
const CAMRY = 90401;
const BOOKING = 18201;
const RECEIVERS_PHONE = '00971559876543';

/**
 * These texts are matched on the screen, so they have to be what the app shows in that language.
 */
const WORDS = {
  en: { weak: 'Needs Attention', madePremium: 'You have successfully marked your listing(s) as Premium.' },
  ar: { weak: 'أداء ضعيف', madePremium: 'تمت الترقية إلى بريميوم.' },
};
type Words = (typeof WORDS)['en'];

for (const language of ['en', 'ar'] as const)
  test(`a dealer's day, of which the next one at the phone sees nothing (${language})`, async () => {
    const page = await open({ as: DEALER, language });
    const ad = await promoteWeakAd(page, WORDS[language]);
    await readItsLead(page, ad);
    await winAuction(page);
    await bookTheCar(page);

    await byId(page, 'auction-bar-more').click();
    await byId(page, 'more-switch-to-dealer').click();
    // Leaving the auctions has to end their listeners. This is awaited before the logout, which
    // could otherwise be what ended them.
    await until(async () => (await listeners(page)).length === 0);
    await logOut(page);
    assert.deepEqual(await traces(page), []);

    // The marks are looked for as plain pieces of text, so none of them may occur in what rightly
    // belongs to the next dealer.
    await nextDealerFindsNothing(page, [
      DEALER,
      'Khalid Rahman',
      'Palm Gate',
      ad,
      RECEIVERS_PHONE,
      `booking-card-${BOOKING}`,
    ]);
  });

/** Ends on the list, and answers with the test id of the ad's row. */
async function promoteWeakAd(page: Page, words: Words) {
  await byId(page, 'listings-summary-item').filter({ hasText: words.weak }).click();
  // `and` asks for the pressed state on the same button, so this waits for the filter to be set
  // and not just for the button to appear.
  await byId(page, 'rating-type-low-btn').and(page.locator('[aria-pressed=true]')).waitFor();
  // Has to be read before the purchase, as the end compares with it: with 100 credits before and a
  // price of 30, the balance must become 70.
  const before = await balanceOf(page);
  const row = page.getByTestId(/^listings-ad-item-/).first();
  await row.getByText(/Hilux|هايلكس/).waitFor();
  // A locator is looked up anew at each use, and the first row may be another one later. The id as
  // text keeps hold of this ad.
  const ad = (await row.getAttribute('data-testid'))!;
  await row.click();

  await byId(page, 'listing-visibility-premium-btn').click();
  const price = await figureOf(byId(page, 'ops-detail-required-credits'));
  // At a price of zero the balance check below would pass without anything having been charged.
  assert.ok(price > 0);
  await byId(page, 'ops-detail-sheet-apply-btn').click();
  await readResult(page, words.madePremium);
  await shown(page, 'page-back-btn').click();
  await balanceBecomes(page, before - price);
  return ad;
}

async function readItsLead(page: Page, ad: string) {
  await byId(page, ad).click();
  await byId(page, 'more-btn-dpv').click();
  await byId(page, 'listing-detail-leads-btn').click();
  await page
    .getByTestId(/^lead-card-/)
    .filter({ hasText: 'فاطمة' })
    .click();
  await until(async () => (await byId(page, 'lead-history-entry').count()) >= 2);
  await byId(page, 'lead-call-btn').waitFor();
  // What must be visible after each step back, from the nearest screen to the list. Waiting for it
  // keeps the next press from hitting the arrow of the screen that is just being left.
  for (const below of [/^lead-card-/, /-vas-action-card$/, ad]) {
    await shown(page, 'page-back-btn').click();
    await page.getByTestId(below).filter({ visible: true }).first().waitFor();
  }
}

async function winAuction(page: Page) {
  await byId(page, 'tab-overview').click();
  await shown(page, 'auction-banner').click();
  await byId(page, `auction-card-${CAMRY}`).click();
  const card = shown(page, 'offer-card-live');
  // From what the seller expects on, the highest bid wins without a negotiation.
  await control('auction', { id: CAMRY, rivalBid: 58_000 });
  await card.getByTestId('price-neutral').getByText('58,000').waitFor();
  await card.getByTestId('place-bid').click();
  await byId(page, 'auction-sheet-confirm').click();
  // The bid that was confirmed is 500 above the rival's 58,000.
  await card.getByTestId('price-leading').getByText('58,500').waitFor();
  // Comes only after the bid is shown as leading, because an auction that ended sooner would not
  // be won.
  await control('auction', { id: CAMRY, endInSeconds: 0 });
}

async function bookTheCar(page: Page) {
  await byId(page, 'offer-card-won').getByTestId('book-now').click();
  // That is 1,700 more than the winning bid of 58,500. The saved booking has to show the same
  // amount further down.
  await byId(page, 'booking-total').getByText('60,200').waitFor();
  await proceedTo(page, 2);
  await byId(page, 'booking-pick_up_delivery').click();
  await fillReceiver(page, RECEIVERS_PHONE);
  await pickFromGallery(page, 'emirates-id-front', picture('red'));
  await pickFromGallery(page, 'emirates-id-back', picture('blue'));
  await proceedTo(page, 3);
  await pickFromGallery(page, 'payment-proof', picture('green'));
  await byId(page, 'booking-proceed').click();
  await byId(page, 'booking-done').click();
  await byId(page, 'offer-card-booked').waitFor();

  await goBackFrom(page, 'auction-detail');
  await byId(page, 'auction-bar-bookings').click();
  await byId(page, `booking-card-${BOOKING}`).click();
  await byId(page, 'booking-amount').getByText('60,200').waitFor();
  await shown(page, 'auction-back').last().click();
}

/** Visits both sides as another dealer. None of the marks may be drawn, not even for a moment, or be stored. */
async function nextDealerFindsNothing(page: Page, marks: string[]) {
  // The observer has to be in place before the login. It searches the whole markup after each
  // batch of changes, so a mark counts even if it is gone by the end. The markup includes
  // attributes, which is how marks that are test ids are found.
  const drawn = await page.evaluateHandle(wanted => {
    const found = new Set<string>();
    new MutationObserver(() => {
      for (const mark of wanted) if (document.body.innerHTML.includes(mark)) found.add(mark);
    }).observe(document.body, { subtree: true, childList: true, characterData: true });
    return found;
  }, marks);
  // The guest's screens do not wait until the back end knows of the logout.
  await atRest(page);
  // Its length later divides the requests of the two dealers. Taken too soon, a late request such
  // as the logout would count as the next dealer's and carry a former key.
  const earlier = await requests();

  const auction_profile = auctionProfile(7320, 'active');
  await control('account', { email: NEXT, set: { accounts: { auction_profile } } });
  await logIn(page, NEXT);
  // From here on each wait makes sure that a screen has its content before the next is opened, or
  // the observer would have had little to look at.
  await byId(page, 'listings-summary-item').first().waitFor();
  await byId(page, 'tab-listings').click();
  await byId(page, 'rating-type-all-btn').and(page.locator('[aria-pressed=true]')).waitFor();
  await page
    .getByTestId(/^listings-ad-item-/)
    .first()
    .waitFor();
  await byId(page, 'tab-account').click();
  await byId(page, 'agent-name').waitFor();
  await byId(page, 'tab-overview').click();
  await shown(page, 'auction-banner').click();
  await byId(page, 'auction-bar-bookings').click();
  await shown(page, 'auction-no-results').first().waitFor();
  await byId(page, 'auction-bar-more').click();
  await byId(page, 'auction-more').getByText(NEXT).waitFor();

  assert.deepEqual(await drawn.evaluate(found => [...found]), []);
  const storage = await page.evaluate(() => [localStorage, sessionStorage].flatMap(Object.entries<string>));
  // When to ask for a rating is counted for each address, across logouts.
  const kept = storage.filter(([key]) => key !== stored('rating_popup_info_payload')).join();
  assert.deepEqual(
    marks.filter(mark => kept.includes(mark)),
    [],
  );
  // Cuts each path down to its user, as in `users/4183/x` to `users/4183`; paths that do not begin
  // so give null and drop out.
  const followed = (await listeners(page)).flatMap(path => /^users\/\d+/.exec(path) ?? []);
  assert.deepEqual([...new Set(followed)], [`users/${NEXT_BIDDER}`]);

  const formerKeys = new Set(earlier.flatMap(keysOf));
  const later = (await requests()).slice(earlier.length);
  // Without any former keys the comparison below would pass with nothing to compare.
  assert.ok(formerKeys.size >= 2);
  assert.deepEqual(
    later.filter(request => keysOf(request).some(key => formerKeys.has(key))),
    [],
  );
}

/** What a request proves its sender with, on either side. */
const keysOf = ({ headers }: SeenRequest) =>
  Object.entries(headers).flatMap(([name, value]) =>
    /access-token|authorization|cookie/.test(name) && value ? [value] : [],
  );
