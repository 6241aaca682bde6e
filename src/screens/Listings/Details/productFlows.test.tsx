/*
 * Runs the cards of automatic products and the recommended product through their flows, and checks
 * the screen and the analytics events. The back end is a fake with fixed answers, and trackEvent
 * is a mock whose calls are the record of what was reported. A test draws, presses, and then takes
 * the callbacks of the pending question from the store through asked, instead of pressing in the
 * sheet or dialog. Callbacks run inside settle, so that the state changes they cause are done
 * before the checks.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { EVENTS } from '#/core/analytics/events';
import { trackEvent } from '#/core/analytics/trackEvent';
import type { Listing } from '#/features/listings';
import { fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { renderWithProviders } from '#test/renderWithProviders';
import { AutoVASCards } from './products/AutoVASCards';
import { VisibilityFigures } from './visibility/VisibilityFigures';

jest.mock('#/core/analytics/trackEvent');
/**
 * Reads the mock afresh at each call and turns the key of an event into its name by way of EVENTS,
 * so the tests compare with the names that are sent.
 */
const events = () =>
  jest.mocked(trackEvent).mock.calls.map(([event, params]) => ({ event: EVENTS[event], ...params }));

/**
 * is_premium brings up the premium card. can_feature is left out, which puts that product out of
 * reach in the last test.
 */
const listing: Listing = {
  id: 'a-1',
  legacy_id: 7,
  status: 'live',
  is_premium: true,
  can_premium: true,
  can_refresh: true,
};
/**
 * What the expected events have in common. The ID stands in a list, as the trackers take several
 * listings.
 */
const onPage = { pagetype: 'listings_detail', pagegroup: 'my_listings', listing_id: ['a-1'] };

beforeEach(async () => {
  // The mock is shared by the whole module; without this, events() would also return what earlier
  // tests reported.
  jest.clearAllMocks();
  await signInDealer();
  const applied = { result: { success: [7] } };
  fakeMarketplace({
    '/dealer/v2/listing/a-1/details/': call => call.answer(200, listing),
    '/api/v2/used-cars/listings/premium/': call => call.answer(200, [{ status: 200, listing: { id: 7 } }]),
    '/dealer/vas/v1/premium/': call => call.answer(200, applied),
    '/dealer/vas/v1/refresh/': call => call.answer(200, applied),
    '/dealer/v2/auto-vas/': call => call.answer(200, {}),
    '/dealer/v2/get-user-informations/': call => call.answer(500, {}),
  });
});

/** Draws for a dealer with these rights and this kind of package. `asked` is the question of the sheet or the dialog. */
function draw(element: ReactElement, { isOnePackage = true, rights = ['*'] } = {}) {
  // One premium credit, which matches the totalCredits that the sheet's confirmation passes on.
  const packageInfo = {
    migrated_to_onepackage: isOnePackage,
    credits: [{ slug: 'premium-ad-credits', total: 1 }],
  };
  const { store } = renderWithProviders(element, { auth: { currentPermissions: rights, packageInfo } });
  // A function rather than a value, because the question gets into the store only after a press.
  return function asked() {
    // The sheet goes first. Without one, the second action of the dialog counts as the
    // confirmation, and if that is missing too the result is undefined, which the tests read as
    // "nothing was started".
    const sheet = store.getState().opsDialogState.opsDialogPayload;
    const [cancel, confirm] = store.getState().dialogState.dialogActions;
    const creditsData = { requiredCredits: 1, totalCredits: 1, listingBreakdown: [] };
    return sheet
      ? { cancel: sheet.onCancel, confirm: () => sheet.onConfirm({ isAutoVas: false, creditsData }) }
      : confirm && { cancel: cancel?.callback, confirm: confirm.callback };
  };
}

/** Lets the answer arrive as well. */
const settle = (action?: () => unknown) =>
  act(async () => {
    // May be undefined when there is no question or no cancel callback; then the step only waits.
    action?.();
    await new Promise(resolve => setTimeout(resolve, 20));
  });

describe('automatic products', () => {
  test('a switch is reported once it is made, by what the listing had before it', async () => {
    const asked = draw(<AutoVASCards listing={listing} />);
    fireEvent.press(screen.getByTestId('onepackage-premium_ads-vas-action-card'));
    // The press only raises the question, so nothing may be reported yet.
    expect(events()).toEqual([]);

    // The listing turns automatic before the confirmation runs. The event must still say enable,
    // because the callback was made from the listing as it was at the press.
    const products_info = { is_auto_premium: true, will_auto_premium_on: '2026-03-05T10:00:00' };
    screen.rerender(<AutoVASCards listing={{ ...listing, products_info }} />);
    expect(screen.getByTestId('is-auto-renew-enabled-text')).toHaveTextContent('Auto-applies on 5 Mar 2026');
    await settle(asked()?.confirm);
    expect(events()).toEqual([{ event: 'auto_apply', ...onPage, status: 'enable' }]);
  });

  test.each([
    ['who may not apply products', /-vas-action-card$/, ['dealer-delete-listings']],
    ['the car of the day', 'onepackage-cotd_ads-vas-action-card', ['*']],
  ])('%s starts nothing', (_, cards, rights) => {
    const asked = draw(<AutoVASCards listing={{ ...listing, is_cotd_active: true }} />, { rights });
    // The pattern finds several cards and each is pressed. getAllByTestId throws if it finds none,
    // so the loop cannot pass by being empty.
    for (const card of screen.getAllByTestId(cards)) fireEvent.press(card);
    expect(asked()).toBeUndefined();
  });
});

describe('the recommended product', () => {
  const figures = (product: string) => (
    <VisibilityFigures data={{ next_best_action: { product, message: 'Apply' } }} listing={listing} />
  );
  const INSIGHTS = 'listings_insights';

  test.each([
    ['premium', false, /You marked this listing as Premium/, INSIGHTS],
    ['refresh', true, /You marked this listing as Refresh/, INSIGHTS],
    // Its sheet also switches the automatic renewal, so the offer stays.
    ['premium', true, 'Apply', undefined],
  ])('%s, with one package: %s', async (product, isOnePackage, text, page_section) => {
    // Cancels first and confirms afterwards: the offer has to survive the cancelling, or the
    // second press would find no button.
    const asked = draw(figures(product), { isOnePackage });
    fireEvent.press(screen.getByText('Apply'));
    await settle(asked()?.cancel);
    fireEvent.press(screen.getByText('Apply'));
    await settle(asked()?.confirm);

    expect(await screen.findByText(text)).toBeOnTheScreen();
    const selection = { name: 'product_selection', value: product, flow_type: 'product_application' };
    // Four events in this order: publish_listing and apply for the cancelling, then the same two
    // for the confirmation. In the last row page_section is undefined; the first event of each
    // pair then has boost_linting, and for the second toEqual takes an undefined field as equal to
    // a missing one.
    expect(events()).toEqual(
      ['cancel', 'confirm'].flatMap(status => [
        {
          event: 'publish_listing',
          ...onPage,
          status,
          ...selection,
          page_section: page_section ?? 'boost_linting',
        },
        { event: `apply_${product}`, ...onPage, status, page_section },
      ]),
    );
  });

  test.each([
    ['that the listing cannot have', 'feature', ['*']],
    ['for who may not apply products', 'premium', ['dealer-delete-listings']],
  ])('a product %s is out of reach, an unknown one has no button', (_, product, rights) => {
    // The button is there and can be pressed in both cases; what must not happen is that a
    // question comes up.
    const asked = draw(figures(product), { rights });
    fireEvent.press(screen.getByText('Apply'));
    expect(asked()).toBeUndefined();
    screen.rerender(figures('cotd'));
    expect(screen.queryByText('Apply')).toBeNull();
  });
});
