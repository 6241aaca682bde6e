import { screen, within } from '@testing-library/react-native';
import { closeSheet, pick, see, startPhone, tap, type, visit } from '#test/phone';

// A phone without keys has the remote flags' defaults, and by those no photographers.
jest.mock('#/core/remoteConfig', () => ({
  ...jest.requireActual('#/core/remoteConfig'),
  getShowSpinPhotographyForm: () => true,
}));

// A gallery with one picture, a storage that takes it, and a user who keeps the phone's position secret.
jest.mock('@sellvane/platform/pickers', () => ({
  ...jest.requireActual('@sellvane/platform/pickers'),
  choosePictures: async () => [{ uri: 'file:///paper.jpg', name: 'paper.jpg', type: 'image/jpeg' }],
}));
jest.mock('@sellvane/platform/pickers/pickedFiles', () => ({
  ...jest.requireActual('@sellvane/platform/pickers/pickedFiles'),
  putFile: async (url: string) => (await fetch(url, { method: 'PUT', body: 'a picture' })).status,
}));
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: async () => ({ granted: false, canAskAgain: false }),
  getCurrentPositionAsync: () => Promise.reject(new Error('Not allowed')),
}));

async function upload(box: string) {
  await tap(`${box}-pick`);
  await closeSheet('picture-source-Gallery');
  await see(`${box}-stored`);
}

/** One walk, in this order. Each leg starts at the tab bar and returns to it. */
const legs: Record<string, () => Promise<unknown>> = {
  async overview() {
    await see('listings-summary-item');
    await visit('notification-btn', /^notification-\d+$/);
    await tap('period-filter-btn');
    await tap('7days-chip-btn');
    await tap('dates-save');
  },
  async auctions() {
    await tap('tab-overview');
    await tap('auction-banner');
    await tap(/^auction-card-90401$/);
    await see('section-exteriorCondition');
    await tap('place-bid');
    await tap('amount-plus');
    await tap('auction-sheet-confirm');
    await see('price-leading');

    await tap('carousel-picture-1');
    await tap('list-picture-1');
    await see('gallery-page-0');
    for (const screen of ['list-picture-1', 'auction-price', 'auctions-home', 'tab-overview']) {
      await tap('auction-back');
      await see(screen);
    }
  },
  async negotiationsAndAlerts() {
    await tap('auction-banner');
    await see(/^auction-card-/);
    await tap('auction-tab-Negotiations');
    await see(/^negotiation-card-/);
    await tap('auction-bar-alerts');
    await see(/^auction-alert-/);
    await tap('auction-bar-more');
    await tap('more-negotiations');
    await see('negotiation-list');
    await tap(/^negotiation-card-/);
    await see('offer-mine');
    for (const screen of ['negotiation-list', 'auction-more']) {
      await tap('auction-back');
      await see(screen);
    }
    await tap('auction-bar-auctions');
    await tap('auction-back');
  },
  async bookingsAndProfile() {
    await tap('auction-banner');
    await tap('auction-bar-bookings');
    await tap('booking-card-18105');
    await see('booking-copy-point');
    await tap('auction-back');
    await tap('auction-bar-more');
    await tap('more-invoices');
    await see(/^invoice-card-/);
    await tap('auction-back');
    await tap('more-profile');
    await tap('auction-tab-Dre');
    await see('manager-call');
    await tap('auction-back');
    await tap('more-switch-to-dealer');
  },
  async preferences() {
    await tap('auction-banner');
    await tap('auction-bar-more');
    await tap('more-preferences');
    await tap('set-preferences');
    await tap('field-makeModel');
    await tap('makes-confirm');
    await type('field-year-from', '2015');
    await tap('save-preference');
    await see('preference-card');
    await tap('auction-back');
    await tap('more-switch-to-dealer');
  },
  async booking() {
    await tap('auction-banner');
    await tap('auction-tab-Negotiations');
    await tap('negotiation-card-73071');
    await tap('book-now');
    await tap(/^booking-service-/);
    await tap('booking-proceed');

    await tap('booking-door_step_delivery');
    await tap('booking-city');
    await closeSheet(/^sheet-option-/);
    // Without a key there is no map.
    await tap('booking-add-pin');
    await see('pin-location');
    await tap('auction-header-menu');
    await type('booking-address', 'Villa 7');
    await type('booking-name', 'Omar Haddad');
    await type('booking-email', 'omar@example.com');
    await type('booking-phone', '00971501234567');
    await upload('emirates-id-front');
    await upload('emirates-id-back');
    await tap('booking-proceed');

    await upload('payment-proof');
    await tap('booking-proceed');
    await tap('booking-done');
    for (const screen of ['offer-card-booked', 'auctions-home']) {
      await see(screen);
      await tap('auction-back');
    }
  },
  async listings() {
    await tap('tab-listings');
    await tap('lpv-filter-btn');
    await tap('filters-show-results-btn');
    await visit(/^listings-ad-item-/, /-vas-action-card$/);
  },
  async products() {
    await tap(/^listings-ad-item-/);
    await tap('onepackage-renew-vas-action-card');
    await see('ops-detail-sheet-apply-btn');
    await closeSheet();
    await tap('page-back-btn');
    await tap('credits-strip');
    await see('credit-summary-balance');
    await closeSheet();
  },
  async leads() {
    await tap('tab-LeadsScreen');
    // The newest. Some of the others have no number to call, and open nothing.
    await visit(/^lead-card-\d+0000$/, 'lead-call-btn');
    await visit('goto-call-tracking', /^calltracking-item-/);
  },
  async account() {
    await tap('tab-account');
    await visit('account-info-view-container', 'account-information');
    await visit('notification-preferences-nav-btn', /^notification-item-/);
    await visit('manage-users-btn', /^user-row-/);
  },
  async credits() {
    await tap('credits-consumption-nav');
    await see('credits-consumption-item');
    // Within the page: Android's own header shows no title in Arabic, and clips its buttons' hit slop.
    const page = within(screen.UNSAFE_getAllByType('RNSScreenContentWrapper' as never).at(-1)!);
    page.getByRole('heading', { name: 'Credits Consumption History' });
    page.getByTestId('credits-consumption-export-btn');
    page.getByTestId('page-back-btn');
    await tap('page-back-btn');
    await visit('take-a-tour-nav', 'learn-more-credits');

    await tap('credits-calculator-nav');
    await tap('chip-site');
    await pick('select-make-model-btn');
    await pick('select-trim-btn');
    // As an Arabic keyboard types it.
    await type('year-field', '٢٠٢٠');
    await tap('chip-target-market');
    await type('price-field', '90000');
    await tap('calculate-credits-btn');
    await see('result-onepackage-premium_ads-credits');
    await closeSheet();
    await tap('page-back-btn');

    await tap('spin-photograpphy-nav');
    await type('staticCars-field', '3');
    await tap('spin-photography-sellvane-branch-tab');
    await tap('preferred-date-0');
    await tap('preferred-time-0');
    await tap('spin-photography-continue-btn');
    await see('ops-detail-required-credits');
    await closeSheet();
    await tap('page-back-btn');
  },
};

test("a dealer signs in and walks through the app, with the phone's own files", async () => {
  const stop = await startPhone();
  try {
    await tap('login-btn');
    await type('login-email-field', 'dealer@sandbox.example');
    await type('login-password-field', 'sandbox');
    await tap('login-btn');
    for (const leg of Object.values(legs)) await leg();

    await tap('tab-account');
    await tap('logout-btn');
    await tap('logoutsheet-logout-action-btn');
    await see('onboarding-carousel');
  } finally {
    await stop();
  }
}, 900_000);
