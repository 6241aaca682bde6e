import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { configureStore } from '@reduxjs/toolkit';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import type { Listing } from '#/features/listings';
import { AutoVASCards } from './products/AutoVASCards';
import { VisibilityFigures } from './visibility/VisibilityFigures';

const mockFlow = jest.fn();
const mockTrack = jest.fn();
jest.mock('#/features/listings/pending', () => {
  const any = (call: (name: string, ...args: unknown[]) => void) =>
    new Proxy({}, { get: (_, name: string) => call.bind(null, name) });
  return {
    useListingActions: () => any(mockFlow),
    useOpsListingActions: () => any(mockFlow),
    useListingActionsTracker: () => any(mockTrack),
    useCredits: () => ({ isActive: (isAllowed?: boolean) => Boolean(isAllowed) }),
  };
});
beforeEach(() => jest.clearAllMocks());

const listing: Listing = {
  id: 'a-1',
  legacy_id: 7,
  status: 'live',
  is_premium: true,
  can_premium: true,
  can_refresh: true,
};

/** Draws for a dealer with these rights and this kind of package. */
function draw(element: ReactElement, { isOnePackage = true, rights = ['*'] } = {}) {
  const authState = {
    agentType: 'sales',
    currentPermissions: rights,
    packageInfo: { migrated_to_onepackage: isOnePackage },
  };
  const store = configureStore({ reducer: () => ({ authState }) });
  return render(element, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
}

describe('automatic products', () => {
  test('a press starts the switch, which is reported by what the listing had before it', async () => {
    await draw(<AutoVASCards listing={listing} />);
    await fireEvent.press(screen.getByTestId('onepackage-premium_ads-vas-action-card'));
    const [name, done, listings] = mockFlow.mock.calls[0];
    expect([name, listings]).toEqual(['opsAutoPremiumListing', [listing]]);
    expect(mockTrack).not.toHaveBeenCalled();

    const products_info = { is_auto_premium: true, will_auto_premium_on: '2026-03-05T12:00:00' };
    await screen.rerender(<AutoVASCards listing={{ ...listing, products_info }} />);
    expect(screen.getByTestId('is-auto-renew-enabled-text')).toHaveTextContent('Auto-applies on 5 Mar 2026');
    done([7]);
    expect(mockTrack).toHaveBeenCalledWith(
      'trackOpAutoVasListing',
      'listings_detail',
      'my_listings',
      ['a-1'],
      'enable',
    );
  });

  test.each([
    ['who may not apply products', /-vas-action-card$/, ['dealer-delete-listings']],
    ['the car of the day', 'onepackage-cotd_ads-vas-action-card', ['*']],
  ])('%s starts nothing', async (_, cards, rights) => {
    await draw(<AutoVASCards listing={{ ...listing, is_cotd_active: true }} />, { rights });
    for (const card of screen.getAllByTestId(cards)) await fireEvent.press(card);
    expect(mockFlow).not.toHaveBeenCalled();
  });
});

describe('the recommended product', () => {
  const figures = (product: string) => (
    <VisibilityFigures data={{ next_best_action: { product, message: 'Apply' } }} listing={listing} />
  );

  test.each([
    ['premium', false, 'premiumListing', 'You marked this listing as Premium'],
    ['refresh', true, 'opsRefreshListing', 'You marked this listing as Refresh'],
    // Its sheet also switches the automatic renewal, so the offer stays.
    ['premium', true, 'opsPremiumListing', undefined],
  ])('%s, with one package: %s', async (product, isOnePackage, flow, text) => {
    await draw(figures(product), { isOnePackage });
    await fireEvent.press(screen.getByText('Apply'));
    const [name, done, cancelled, listings] = mockFlow.mock.calls[0];
    expect([name, listings]).toEqual([flow, [listing]]);

    cancelled();
    expect(screen.getByText('Apply')).toBeOnTheScreen();
    await act(() => done([7]));
    if (text) expect(screen.getByText(text, { exact: false })).toBeOnTheScreen();
    else expect(screen.getByText('Apply')).toBeOnTheScreen();
    expect(mockTrack.mock.calls.map(([, , , , status]) => status)).toEqual(['cancel', 'confirm']);
  });

  test('a product that the listing cannot have is out of reach, an unknown one has no button', async () => {
    await draw(figures('feature'));
    await fireEvent.press(screen.getByText('Apply'));
    expect(mockFlow).not.toHaveBeenCalled();
    await screen.rerender(figures('cotd'));
    expect(screen.queryByText('Apply')).toBeNull();
  });
});
