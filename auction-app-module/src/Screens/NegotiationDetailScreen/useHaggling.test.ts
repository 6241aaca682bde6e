/*
 * Runs useHaggling on its own and checks the prices it derives from the offers, when an open sheet
 * closes by itself, and whether a confirmed acceptance is sent. Each test that needs a sheet opens
 * it with onActionsPress first, because accept does nothing unless its own sheet is the open one.
 * Time is faked, so a look that never gets an answer runs into its limit without a real wait.
 */
import { act } from '@testing-library/react-native';
import { fakeBackOffice, held } from '../../../test/fakeBackOffice';
import { fakeRealtime } from '../../../test/fakeRealtime';
import { renderHookInAuctions } from '../../../test/renderInAuctions';
import { getNetworkState } from '../../Client/networkState';
import { requireNetwork } from '../../Client/performRequest';
import { showConnectionAlert } from '../../Client/showConnectionAlert';
import { ACCEPT, COUNTER } from '../../Constants/Constants';
import type { NegotiationOffer } from '../../Records/Negotiation';
import { beginSession } from '../../Session/currentSession';
import { useHaggling } from './useHaggling';

jest.mock('../../Client/networkState');
jest.mock('../../Client/showConnectionAlert', () => ({
  ...jest.requireActual('../../Client/showConnectionAlert'),
  showConnectionAlert: jest.fn(async () => {}),
}));
jest.useFakeTimers();

const negotiation = { id: 5, status: { slug: 'pending' }, negotiation_offers: [{ id: 1, amount: 90 }] };

const mine: NegotiationOffer = { negotiation_offer_type: 'Buying', amount: 85 };
/**
 * The seller's price stands in negotiated_bid and the bidder's in amount; the closing test copies
 * one into the other to get two offers of 90.
 */
const sellers: NegotiationOffer = { negotiation_offer_type: 'Selling', negotiated_bid: 90 };

const useOffers = (negotiation_offers: NegotiationOffer[]) =>
  useHaggling({
    negotiation: { ...negotiation, negotiation_offers },
    footer: { kind: 'actions', canAccept: true },
    acceptedStatusId: 3,
    lookAgain: async () => negotiation,
    isDeaf: false,
  });

// askedPrice searches all offers from the end, revisedPrice only those after the first. In
// [sellers, mine] just the bidder's 85 is left after the first, so there is no revised price; in
// [mine, sellers, mine] the seller's 90 is still among the rest.
test.each([
  ['one entry of the seller’s is no revision', [sellers], undefined],
  ['nor after an answer to it', [sellers, mine], undefined],
  ['a later one is', [mine, sellers, mine], 90],
])('%s', (_, negotiation_offers, revisedPrice) => {
  const { result } = renderHookInAuctions(useOffers, { initialProps: negotiation_offers });
  expect(result.current).toMatchObject({ askedPrice: 90, revisedPrice });
});

// The last price is 90 before and after, so comparing prices alone would leave the sheet open. It
// closes because the number of offers goes from one to two.
test('a sheet closes when an offer of the same price comes in, such as the own one from another phone', async () => {
  fakeRealtime();
  const { result, rerender } = renderHookInAuctions(useOffers, { initialProps: [sellers] });
  await act(async () => result.current.onActionsPress(COUNTER));
  expect(result.current.openSheet).toBe(COUNTER);
  rerender([sellers, { ...mine, amount: sellers.negotiated_bid }]);
  expect(result.current.openSheet).toBeUndefined();
});

// The footer keeps the kind 'actions' and the negotiation stays the same object, so isDeaf is the
// one thing that can close a sheet here, and it does so for ACCEPT alone.
test.each<[string, typeof ACCEPT | typeof COUNTER, string | undefined]>([
  ['question before an acceptance closes', ACCEPT, undefined],
  ['sheet of a counter-offer stays', COUNTER, COUNTER],
])('once nothing is heard of the seller any more, the %s', async (_, action, openSheet) => {
  const { result, rerender } = renderHookInAuctions(
    (isDeaf: boolean) =>
      useHaggling({
        negotiation,
        footer: { kind: 'actions', canAccept: !isDeaf },
        acceptedStatusId: 3,
        lookAgain: async () => negotiation,
        isDeaf,
      }),
    { initialProps: false },
  );
  await act(async () => result.current.onActionsPress(action));
  expect(result.current.openSheet).toBe(action);
  rerender(true);
  expect(result.current.openSheet).toBe(openSheet);
});

test.each<[string, boolean, () => unknown, { sent: number; alerts: number }]>([
  ['whose look gets no answer is sent', true, () => {}, { sent: 1, alerts: 0 }],
  ['is not sent for who has signed on since', true, () => beginSession('another'), { sent: 0, alerts: 0 }],
  ['without a network shows one alert', false, () => {}, { sent: 0, alerts: 1 }],
])('an acceptance %s', async (_, isConnected, meanwhile, { sent, alerts }) => {
  jest.mocked(getNetworkState).mockResolvedValue({ isConnected, type: 'wifi' });
  // The rows share this mock, and alerts of an earlier row must not count in a later one.
  jest.mocked(showConnectionAlert).mockClear();
  fakeRealtime();
  const { requests } = fakeBackOffice({ '': () => ({ body: { success: true } }) });
  // Only the promise is taken, so nothing in the test can settle it: the look stays open until its
  // time limit.
  const { answer } = held<typeof negotiation>();
  const { result } = renderHookInAuctions(() =>
    useHaggling({
      negotiation,
      footer: { kind: 'actions', canAccept: true },
      acceptedStatusId: 3,
      // The look checks the network as well, so a second alert coming from it would show up in the
      // count.
      lookAgain: () => requireNetwork().then(() => answer),
      isDeaf: false,
    }),
  );
  await act(async () => result.current.onActionsPress(ACCEPT));
  await act(async () => result.current.accept());
  // The look is under way by now. A new session at this point makes its outcome late, and the
  // acceptance is dropped.
  await act(async () => void meanwhile());
  // This has to outlast PATIENCE. After that limit the look falls back to the negotiation on the
  // screen, which is pending at an unchanged price, so the first row sends its acceptance.
  await act(async () => jest.advanceTimersByTimeAsync(10_000));
  expect(requests).toHaveLength(sent);
  expect(showConnectionAlert).toHaveBeenCalledTimes(alerts);
});
