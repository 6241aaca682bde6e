/*
 * Checks the calculator's state through a real store, with only the network call replaced. The
 * tests cover three risks: answers arriving out of order, failures that look like successful
 * answers, and data of one account surviving into the next session.
 */
import { fetchNext } from '#/core/client/fetchNext';
import { accountSwitched, loggedOut } from '#/core/state/session';
import { setSelectedBookingDetails } from '#/features/photography/spinPhotographyState';
import { createStore } from '#test/renderWithProviders';
import { calculateCredits, fetchTrims, saveFormData } from './creditsCalculatorState';
import { setShowCreditSummary } from './creditSummaryState';

jest.mock('#/core/client/fetchNext');

/**
 * A complete request; its values do not matter, since the answers are mocked.
 */
const CAR = { model_id: '1', trim_id: '2', year: 2022, site_id: '2', price: 90_000, target_market_id: '71' };

test('trims that come late never fill the list of the model chosen since', async () => {
  const store = createStore();
  // Promise executors run at once, so this placeholder has been replaced by the real resolver
  // before anything calls it.
  let answerLate = (_trims: object) => {};
  const late = new Promise<object>(resolve => (answerLate = resolve));
  // Model 1 gets the promise that stays open; any other model is answered at once with LE. The
  // address is awaited because it may come as a promise.
  jest
    .mocked(fetchNext)
    .mockImplementation(async address => ((await address).includes('/1/') ? late : [{ id: 20, name: 'LE' }]));

  // Deliberately not awaited: it cannot settle before answerLate is called, and the second request
  // must overtake it.
  const first = store.dispatch(fetchTrims('1'));
  await store.dispatch(fetchTrims('2'));
  answerLate([{ id: 10, name: 'GXR' }]);
  // Waiting for the late request proves that its end changes nothing, neither the trims nor the
  // error.
  await first;
  expect(store.getState().creditsCalculatorState).toMatchObject({
    trims: [{ key: '20', text: 'LE' }],
    listsError: null,
  });
});

// Both answers are objects where a list is expected: one carries field errors, the other claims
// success. Both must end as 'refused'.
test.each([[{ errors: { price: ['Invalid'] } }], [{ success: true }]])(
  'a calculation answered with %j has failed, and shows no earlier results',
  async answer => {
    // The first calculation succeeds and the second fails, so leftover results of 15 credits would
    // show up in the final state.
    const store = createStore();
    jest
      .mocked(fetchNext)
      .mockResolvedValueOnce([{ slug: 'onepackage-renew', credits: 15 }])
      .mockResolvedValueOnce(answer);
    await store.dispatch(calculateCredits(CAR));
    await store.dispatch(calculateCredits(CAR));
    expect(store.getState().creditsCalculatorState).toMatchObject({
      results: null,
      isLoading: false,
      error: { kind: 'refused' },
    });
  },
);

test.each([loggedOut(), accountSwitched()])(
  'after $type no calculation, summary or booking is left',
  async action => {
    const store = createStore();
    // Taken before anything is dispatched, these are the initial states that the reset must
    // restore.
    const { creditsCalculatorState, creditSummaryState, spinPhotographyState } = store.getState();
    jest.mocked(fetchNext).mockResolvedValue([{ slug: 'onepackage-renew', credits: 15 }]);
    store.dispatch(saveFormData(CAR));
    await store.dispatch(calculateCredits(CAR));
    store.dispatch(setShowCreditSummary(true));
    store.dispatch(
      setSelectedBookingDetails({
        carsCount: {},
        location: {},
        email: '',
        phoneNumber: '',
        preferredDateTime: {},
      }),
    );

    store.dispatch(action);
    const after = store.getState();
    // Comparing whole slices also catches a field added later that the reset forgets.
    expect([after.creditsCalculatorState, after.creditSummaryState, after.spinPhotographyState]).toEqual([
      creditsCalculatorState,
      creditSummaryState,
      spinPhotographyState,
    ]);
  },
);
