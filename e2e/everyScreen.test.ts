/*
 * Walks through the app's screens as different users and collects whatever would keep out someone
 * who cannot see or use a mouse. The walks are plain data: a stop is reached by its presses from
 * the stop before, so stops cannot be reordered or taken out alone. In each round four pages share
 * one queue of walks and one list of findings, and a page takes the next walk when it is done with
 * the last. The list is compared at the end, so one run reports the findings of all walks
 * together. With `PHOTOS` set, the stops are also photographed and further rounds are added.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { type Language, useApp } from './support/app';
import { barriersOn } from './support/barriers';
import { atRest } from './support/waiting';

const { open, changeUser } = useApp();

/** With a folder here, every stop is photographed in all sizes. */
const { PHOTOS } = process.env;

/** The first one is walked in. */
const SIZES = {
  phone: [
    { width: 390, height: 844 },
    { width: 360, height: 640 },
  ],
  desk: [
    { width: 1440, height: 900 },
    { width: 1024, height: 768 },
  ],
};

const DEALER = 'dealer@sandbox.example';

/**
 * A place by its name, and what to press on the way from the one before. A star stands for the rest of a test id,
 * `:2` for the third one of that name, and `[` begins the selector of what has no such id. `back` takes the arrow of the
 * screen in front, `escape` closes what lies over it.
 */
type Stop = [name: string, ...presses: string[]];

interface Walk {
  /**
   * Without it nobody is signed in before the walk, which then shows what a guest sees.
   */
  as?: string;
  /** Wide windows have another way there, or no such place. */
  isOnPhonesOnly?: boolean;
  /**
   * A stop without presses is the screen that the app is on already, for instance right after
   * signing in.
   */
  stops: Stop[];
}

/**
 * `guest` has to stay first, because it changes no user and so needs a page on which nobody has
 * signed in. The keys are also what `WALKS` chooses by and what names a finding or a photograph.
 */
const walks: Record<string, Walk> = {
  guest: {
    stops: [['welcome'], ['login', 'login-btn'], ['sign up', 'back', 'signup-btn']],
  },
  'a new dealer': {
    as: 'new@sandbox.example',
    stops: [
      ['kinds of account'],
      ['the profile', 'select-account-dealer_account', 'select-account-btn'],
      ['a list of options', 'setup-account-type'],
    ],
  },
  documents: {
    as: 'documents@sandbox.example',
    stops: [
      ['what is missing', 'select-account-dealer_account', 'select-account-btn'],
      ['a document', 'documents-continue'],
      ['its source', 'document-pick'],
    ],
  },
  review: {
    as: 'review@sandbox.example',
    stops: [['in review', 'select-account-dealer_account', 'select-account-btn']],
  },
  refusal: {
    as: 'rejected@sandbox.example',
    stops: [['rejected', 'select-account-dealer_account', 'select-account-btn']],
  },
  hibernation: { as: 'dormant@sandbox.example', stops: [['hibernated']] },
  agreement: {
    as: 'agreement@sandbox.example',
    stops: [
      ['a newer one'],
      ['its text', 'sign-new-agreement-btn'],
      ['the signature', 'auction-agreement-btn'],
    ],
  },
  deposit: {
    as: 'deposit@sandbox.example',
    stops: [
      ['accounts', 'account-switcher-profile-icon'],
      ['deposits', 'auction-account-btn'],
      ['packages', 'complete-payment-btn'],
    ],
  },
  'a first auction': {
    as: 'credits@sandbox.example',
    stops: [
      ['what it takes', 'account-switcher-profile-icon', 'auction-account-btn'],
      ['credits for each product', 'back', 'tab-account'],
    ],
  },
  employee: {
    as: 'employee@sandbox.example',
    stops: [['agencies'], ['the home of one', 'account=selection-2', 'account-selection-btn']],
  },
  home: {
    as: DEALER,
    stops: [
      ['the first page'],
      ['a period', 'period-filter-btn'],
      ['credits', 'escape', 'credits-strip'],
      ['inbox', 'escape', 'notification-btn'],
      ['an export', 'back', 'performance-overview-export-btn'],
      ['the leaderboard', 'escape', 'overview-page-tab-second'],
    ],
  },
  'a dealer without cars': {
    as: 'empty@sandbox.example',
    stops: [
      ['no leads in a period', 'overview-page-tab-second'],
      ['no listings', 'tab-listings'],
      ['no leads', 'tab-LeadsScreen'],
    ],
  },
  listings: {
    as: DEALER,
    stops: [
      ['the list', 'tab-listings'],
      ['the order', '[aria-expanded]'],
      ['filters', 'escape', 'lpv-filter-btn'],
      ['makes', 'filters-make-nav-btn'],
      ['a listing', 'escape', 'filters-show-results-btn', 'listings-ad-item-*'],
      ['a product', '*-vas-action-card'],
      ['what a figure means', 'escape', 'performance-overview-insights-info-btn'],
      ['a Car of the Day', 'escape', 'cotd-link'],
      ['its days', 'ops-detail-sheet-apply-btn'],
    ],
  },
  "a listing's menu": {
    as: DEALER,
    isOnPhonesOnly: true,
    stops: [
      ['the menu', 'tab-listings', 'listings-ad-item-*', 'more-btn-dpv'],
      ['a deactivation', 'listing-detail-deactivate-btn'],
    ],
  },
  selection: {
    as: DEALER,
    isOnPhonesOnly: true,
    stops: [
      ['select mode', 'tab-listings', 'listings-header-active-bulk-selection', 'listings-ad-item-*:2'],
      ['a price', 'ad-bottomsheet-premium-btn'],
      [
        'a price for two',
        'escape',
        'listings-ad-item-*:4',
        'ad-bottomsheet-premium-btn',
        '[aria-modal] [aria-expanded]',
      ],
      ['a result', 'ops-detail-sheet-apply-btn'],
    ],
  },
  leads: {
    as: DEALER,
    stops: [
      ['the list', 'tab-LeadsScreen'],
      ['the order', 'sort-lead-chip'],
      ['a lead', 'escape', 'lead-card-*'],
      ['contact details', 'more-btn-dpv'],
    ],
  },
  calls: {
    as: DEALER,
    isOnPhonesOnly: true,
    stops: [['the list', 'tab-LeadsScreen', 'goto-call-tracking']],
  },
  account: {
    as: DEALER,
    stops: [
      ['the tab', 'tab-account'],
      ['the dealer', 'account-info-view-container'],
      ['users', 'back', 'manage-users-btn'],
      ['a deletion', 'delete-user-btn'],
      ['a new user', 'dialog-delete-cancel-employee-btn-btn', 'add-user'],
      ['permissions', 'back', 'edit-user-btn', 'user-next-action-btn'],
      ['languages', 'back', 'back', 'back', 'account-lang-(nav|peference)-btn'],
      ['logging out', 'escape', 'logout-btn'],
    ],
  },
  notifications: {
    as: DEALER,
    isOnPhonesOnly: true,
    stops: [['the groups', 'tab-account', 'notification-preferences-nav-btn']],
  },
  credits: {
    as: DEALER,
    stops: [
      ['the history', 'tab-account', 'credits-consumption-nav'],
      ['its export', 'credits-consumption-export-btn'],
      ['learn more', 'escape', 'back', 'take-a-tour-nav'],
      ['calculator', 'back', 'credits-calculator-nav'],
      ['makes', 'select-make-model-btn'],
      ['photographers', 'escape', 'back', 'spin-photograpphy-nav'],
    ],
  },
  auctions: {
    as: DEALER,
    stops: [
      ['live ones', 'auction-banner'],
      ['upcoming ones', 'auction-tab-Upcoming'],
      ['negotiations', 'auction-tab-Negotiations'],
      ['a negotiation', 'negotiation-card-73071'],
      ['booking a car', 'book-now'],
      ['delivery', 'booking-service-*', 'booking-proceed', 'booking-door_step_delivery'],
      ['the place on the map', 'booking-city', 'sheet-option-*', 'booking-add-pin'],
    ],
  },
  'the auction account': {
    as: DEALER,
    stops: [
      ['bookings', 'auction-banner', 'auction-bar-bookings'],
      ['a booking', 'booking-card-18105'],
      ['alerts', 'back', 'auction-bar-alerts'],
      ['more', 'auction-bar-more'],
      ['profile', 'more-profile'],
      ['the manager', 'auction-tab-Dre'],
      ['receipts', 'back', 'more-invoices'],
      ['preferences', 'back', 'more-preferences'],
      ['a preference', 'set-preferences'],
      ['makes', 'field-makeModel'],
    ],
  },
  'an auction': {
    as: 'bidder@sandbox.example',
    stops: [
      ['the car', 'auction-card-90401'],
      ['a bid', 'place-bid'],
      ['automatic bids', 'escape', 'auto-bid'],
      ['pictures', 'escape', 'carousel-picture-1'],
      ['one picture', 'list-picture-1'],
      ['the report', 'back', 'back', 'section-tab-exteriorCondition', 'report-section'],
    ],
  },
  'a negotiation': {
    as: 'bidder@sandbox.example',
    stops: [
      ["the seller's offer", 'auction-tab-Negotiations', 'negotiation-card-73012', 'view-detail'],
      ['a counter-offer', 'negotiation-counter'],
      ['its acceptance', 'escape', 'negotiation-accept'],
      ['a refused offer', 'escape', 'back', 'back', 'negotiation-card-73015'],
      ['its outcome', 'view-detail'],
    ],
  },
};

/**
 * The back arrow has one of three ids, depending on the screen. The anchors keep out longer ids
 * that merely contain one of them.
 */
const BACK = /^(page-back-btn|auction-back|detail-modal-close)$/;

/**
 * Carries out one press of a stop. It rejects when the element does not turn up in time, and the
 * walk then records this as a finding.
 */
async function press(page: Page, name: string) {
  if (name === 'escape') {
    const layers = page.locator('[aria-modal]');
    // The number is fixed before the key is pressed. With two layers open it is 1, and the wait
    // ends when there is no second layer any more; `last()` would by then mean the lower layer,
    // which stays open.
    const upper = layers.nth((await layers.count()) - 1);
    await page.keyboard.press('Escape');
    // A screen that is covered while its sheet still closes would keep it.
    return upper.waitFor({ state: 'detached' });
  }
  // `listings-ad-item-*:2` becomes the id and `2`, which is the third match as counting starts at
  // 0. Without a colon the first match is taken. A selector in brackets is split in the same way,
  // so it cannot contain a colon itself.
  const [testID, place = 0] = name.split(':') as [string, string?];
  // The id is used as a pattern, so `account-lang-(nav|peference)-btn` fits either of two ids.
  // Only the first star is replaced, which allows one for each id: `lead-card-*` turns into
  // `^(?:lead-card-.*)$`. The group keeps both anchors in force for alternatives too.
  const named = testID.startsWith('[')
    ? page.locator(testID)
    : page.getByTestId(name === 'back' ? BACK : new RegExp(`^(?:${testID.replace('*', '.*')})$`));
  // Screens that are covered can remain in the page with the same ids, so hidden matches must not
  // count, neither for a press nor for the place in the order.
  const seen = named.filter({ visible: true });
  // Of several visible arrows the last in the page is taken for the one in front, while other
  // elements are counted from the start.
  const target = name === 'back' ? seen.last() : seen.nth(Number(place));
  // Pressed within the page: no toast can be in the way.
  return target.evaluate((element: HTMLElement) => element.click());
}

async function photograph(page: Page, name: string, [first, ...others]: (typeof SIZES)['phone']) {
  // The size in which the walk goes on comes last, so the window has it again afterwards. For a
  // phone that means 360 wide first, then 390.
  for (const size of [...others, first!]) {
    await page.setViewportSize(size);
    // Pictures fade in.
    await page.waitForTimeout(400);
    // The width in the name keeps the sizes of one stop from overwriting each other.
    await page.screenshot({ path: `${PHOTOS}/${name} ${size.width}.png` });
  }
}

/** What the app takes for an iPhone's browser, which zooms into the page for a field with letters below 16. */
const becomeIPhone = (page: Page) =>
  page.addInitScript(() => {
    // An init script runs before the scripts of the page, so the app gets this answer from its
    // first question on. One property is claimed as supported; other questions still go to the
    // browser's own function, which takes either a property with a value or a single condition.
    const supports = CSS.supports.bind(CSS) as (...asked: string[]) => boolean;
    CSS.supports = (...asked: string[]) => asked[0] === '-webkit-touch-callout' || supports(...asked);
  });

/**
 * Leaves out the kinds of input in which nobody types. A computed size of `15px` is read as 15 and
 * reported with its markup, while exactly 16 passes. A screen without fields gives an empty list.
 */
const smallFields = (page: Page) =>
  page
    .locator('input:not([type=checkbox], [type=radio], [type=range], [type=file]), textarea')
    .evaluateAll(fields =>
      fields
        .filter(field => parseFloat(getComputedStyle(field).fontSize) < 16)
        .map(({ outerHTML }) => `small letters: ${outerHTML}`),
    );

/**
 * Two rounds are enough to have both languages and both devices once. Photographs are taken of all
 * four combinations.
 */
const rounds: [Language, keyof typeof SIZES][] = [
  ['ar', 'phone'],
  ['en', 'desk'],
];
if (PHOTOS) rounds.push(['en', 'phone'], ['ar', 'desk']);
/**
 * Limits the run to some walks, as in `WALKS=guest,home`. The names have to equal the keys above,
 * with no blanks around the commas.
 */
const only = process.env.WALKS?.split(',');

for (const [language, device] of rounds) {
  test(`no screen keeps out whoever cannot see or use a mouse, or zooms in on a phone (${language}, ${device})`, async () => {
    // Made anew for each round, since the pages empty it as they go. Walks for phones only are
    // left out in a wide window.
    const waiting = Object.entries(walks).filter(
      ([name, { isOnPhonesOnly }]) =>
        !(isOnPhonesOnly && device === 'desk') && (!only || only.includes(name)),
    );
    const found: string[] = [];
    const walkAll = async () => {
      // Photographs show the app as it is everywhere else.
      const page = await open({
        language,
        desk: device === 'desk',
        prepare: PHOTOS ? undefined : becomeIPhone,
      });
      // Taking a walk also removes it, and nothing is awaited in between, so no two pages can get
      // the same one. A page is finished when the queue is empty.
      for (let next = waiting.shift(); next; next = waiting.shift()) {
        const [walk, { as, stops }] = next;
        // The guest comes first, to a new page.
        if (as) await changeUser(page, as);
        // Signing in still loads things, and the first stop may have no press of its own that
        // would wait for them.
        await atRest(page);
        for (const [stop, ...presses] of stops) {
          const name = `${walk} - ${stop}`;
          try {
            // The page has to settle after each press, or the next one could hit a screen that is
            // about to go.
            for (const each of presses) {
              await press(page, each);
              await atRest(page);
            }
          } catch (error) {
            // A failed press counts as a finding under the name of its stop, so the remaining
            // walks still run. The message is cut to its first 200 characters.
            found.push(`${name}: ${String(error).slice(0, 200)}`);
            // What follows begins here.
            break;
          }
          // Comes before the photographs, which change the size of the window.
          const faults = await barriersOn(page);
          // The size of letters is checked only without photographs, because only then does the
          // page pass for an iPhone.
          if (PHOTOS) await photograph(page, `${language} ${name}`, SIZES[device]);
          else faults.push(...(await smallFields(page)));
          found.push(...faults.map(each => `${name}: ${each}`));
        }
      }
    };
    // An error outside the presses, such as a failed sign-in, is not collected: it rejects here
    // and fails the round at once.
    await Promise.all([walkAll(), walkAll(), walkAll(), walkAll()]);
    // Comparing with an empty list makes the failure print the findings themselves, each with its
    // walk and stop.
    assert.deepEqual(found, []);
  });
}
