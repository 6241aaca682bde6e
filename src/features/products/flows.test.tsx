/*
 * Runs the listing flows from their hooks through to the store, against a fake back end, with a
 * credit package and with one package. setUp renders a page that hands the flows out through a
 * ref, and returns helpers that share one state: start runs a flow, answer replies to the waiting
 * requests in the order they were sent, and confirm presses the button, answers the change and
 * reads the closing dialog. Reads of listing records are answered at once and stay out of that
 * order. The tests then compare dialog texts, sent changes and the listings in the store.
 */
import { pagingAtStart } from '@sellvane/platform/lists/paging';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createRef, type ReactElement, useImperativeHandle } from 'react';
import { saveCurrentAccount } from '#/core/storage';
import { type Listing, listingsChanged, setCurrentListing } from '#/features/listings';
import { type FakeCall, fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { renderHookWithProviders, renderWithProviders } from '#test/renderWithProviders';
import { useListingActions } from './actions/useListingActions';
import { useOpsListingActions } from './onePackage/useOpsListingActions';
import { OpsVasOperations } from './sheet/OpsVasOperations';
import { useApplyProduct } from './useApplyProduct';

type Flows = ReturnType<typeof useListingActions> & ReturnType<typeof useOpsListingActions>;
type Answer = [status: number, body: unknown];

/**
 * car(3) has the id "car-3" and the legacy_id 3; purchases send and answer with the latter. The
 * 762 in object_id comes back as category_id when a switch is turned off. The is_auto_feature flag
 * is there to be switched off, and to show that buying premium leaves it alone.
 */
const car = (legacy_id: number): Listing => ({
  id: `car-${legacy_id}`,
  legacy_id,
  object_id: `motors:used:762:${legacy_id}`,
  status: 'live',
  can_premium: true,
  products_info: { is_auto_feature: true },
});
const [listed, other, linked] = [car(1), car(2), car(3)];

const SLUG = 'onepackage-premium_ads';
/**
 * Serves two flows: premium costs 60 and publishing again 15, both within the total of 100.
 */
const QUOTE: Answer = [200, { aggregate: { [SLUG]: 60, 'onepackage-renew': 15 }, total_credits: 100 }];
const nothing = () => {};
const DETAILS = '/dealer/v2/get-user-informations/';
const recordOf = ({ id }: Listing) => `/dealer/v2/listing/${id}/details/`;

/**
 * Counts up across the tests, so that each setUp saves an account with another agent_user_id.
 */
let agencies = 0;

/** Two cars are in the list; a third is open, from a link. */
async function setUp() {
  await signInDealer();
  // What another test has bought without an answer is none of this one's business.
  agencies += 1;
  saveCurrentAccount({ agent_user_id: agencies, agent_email: '', agent_name: '' });
  /** How the back end's records stand once a change was sent. */
  const records: Record<string, Answer> = {};
  // The replies look into records at the moment of the call, so what confirm puts there later
  // still counts. Without an entry the listing is answered unchanged.
  const replies = Object.fromEntries(
    [listed, other, linked].map(listing => [
      recordOf(listing),
      (call: FakeCall) => call.answer(...(records[listing.id] ?? [200, listing])),
    ]),
  );
  const { calls: all } = fakeMarketplace({ ...replies, [DETAILS]: call => call.answer(500, {}) });
  // Record reads are filtered out, as they would shift the index that answer counts with. DETAILS
  // is not among the replies, so its requests do take a place here, though the fake has answered
  // them already.
  const calls = () => all.filter(({ path }) => !replies[path]);
  const flows = createRef<Flows>();
  function Page() {
    const all = { ...useListingActions(), ...useOpsListingActions() };
    // Without a dependency list the ref is renewed on every render, so start calls the flows of
    // the latest one.
    useImperativeHandle(flows, () => all);
    // The sheet has to be mounted, because confirm presses the apply button in it.
    return <OpsVasOperations />;
  }
  const { store } = renderWithProviders(<Page />, { auth: { isLoggedIn: true, currentPermissions: ['*'] } });
  store.dispatch(listingsChanged({ rows: [listed, other], paging: pagingAtStart }));
  store.dispatch(setCurrentListing(linked));

  let answered = 0;
  const answer = async ([status, body]: Answer) => {
    // A flow may send its request only after some asynchronous steps, so this waits until the next
    // one exists. The first use answers calls()[0], the second calls()[1].
    await waitFor(() => expect(calls()[answered]).toBeDefined());
    await act(async () => calls()[answered++]!.answer(status, body));
  };
  const dialog = () => store.getState().dialogState;
  const start = (flow: (flows: Flows) => void) => act(async () => flow(flows.current!));

  /** Confirms twice, as a hasty thumb does, and reads the dialog that the answer brings. */
  const confirm = async (result: Answer, record?: Answer) => {
    // The same record is set for all three cars, whichever of them the flow is about.
    if (record) for (const { id } of [listed, other, linked]) records[id] = record;
    // The second action of a dialog is the one that confirms. Where no dialog is open, the button
    // of the sheet is pressed instead. The callback is read once, so both presses hit the same
    // question even if the first one closes it.
    const callback = dialog().dialogActions[1]?.callback;
    const button = callback ? undefined : await screen.findByTestId('ops-detail-sheet-apply-btn');
    await act(async () => [1, 2].forEach(() => (button ? fireEvent.press(button) : callback?.())));
    await answer(result);
    // A question has a second action, the closing message has just one: a length of 1 tells that
    // the answer has been dealt with.
    await waitFor(() => expect(dialog().dialogActions).toHaveLength(1));
    return `${dialog().dialogTitle}: ${dialog().dialogMsg}`;
  };
  // Quotes are left out by their path, since they change nothing whatever their method is.
  const changes = () =>
    calls().filter(({ method, path }) => method !== 'GET' && !path.includes('credits-required'));
  return { store, calls, start, answer, confirm, changes, listings: () => store.getState().listingState };
}

const PREMIUM_FAILED = /^Error: There was a technical error while marking the listing\(s\) as Premium/;
/**
 * The refusal is about legacy id 1, which is the car named listed.
 */
const refused = (status: number, message: string) => ({ status, message, listing: { id: 1 } });

describe('with a credit package', () => {
  test('a product is bought once, and shows where it was done: on the open listing too, which has no row', async () => {
    const { start, confirm, changes, listings } = await setUp();
    const done = jest.fn();
    await start(flows => flows.premiumListing(done, nothing, [listed, other, linked]));
    // One id comes as the string "2" and one as the number 3. The callback must get both as
    // numbers: [2, 3].
    const results = [refused(400, 'No'), ...['2', 3].map(id => ({ status: 200, listing: { id } }))];

    expect(await confirm([200, results])).toBe('Error: Uh oh! 1/3 listings could not be marked Premium.');
    expect(changes().map(({ json }) => json)).toEqual([{ ids: [1, 2, 3] }]);
    expect(done.mock.calls).toEqual([[[2, 3]]]);
    // The rows are cars 1 and 2: the refused one keeps its undefined, the other turns premium. Car
    // 3 has no row and shows the purchase as the current listing.
    expect(listings().allListings.map(({ is_premium }) => is_premium)).toEqual([undefined, true]);
    expect(listings().currentListing).toMatchObject({ is_premium: true, can_premium: false });
  });

  test('a listing that a purchase has left out because a colleague has deleted it loses its row', async () => {
    const { start, confirm, listings } = await setUp();
    await start(flows => flows.premiumListing(nothing, nothing, [listed, other]));
    const results = [refused(400, 'No'), { status: 200, listing: { id: 2 } }];
    // Every record answers 404 here, yet car 2 keeps its row: it was bought, and only what the
    // purchase left out is loaded again.
    await confirm([200, results], [404, { detail: 'Not found' }]);
    await waitFor(() => expect(listings().allListings.map(({ id }) => id)).toEqual([other.id]));
  });

  // With satisfies the three keys stay known to the compiler, so a case in the table below can
  // name no other action.
  const actions = {
    premium: flows => flows.premiumListing(nothing, nothing, [listed]),
    pause: flows => flows.pauseListing(nothing, nothing, listed, () => null),
    deletion: flows => flows.deleteListing(nothing, nothing, listed),
  } satisfies Record<string, (flows: Flows) => void>;
  // In these cases the back end's own words are shown for a single refusal with status 400 and a
  // message. An empty message, a 500, several refusals, a body that is no list and a missing right
  // all end in the general text.
  test.each<[string, Answer, RegExp, action?: keyof typeof actions]>([
    ['one refusal with a reason', [200, [refused(400, 'Already premium.')]], /^Error: Already premium\.$/],
    ['one by its status as well', [400, [refused(400, 'Already premium.')]], /^Error: Already premium\.$/],
    ['a refused pause', [200, [refused(400, 'Booked.')]], /^Error: Booked\.$/, 'pause'],
    ['a refused deletion', [200, [refused(400, 'Booked.')]], /^Error: Booked\.$/, 'deletion'],
    ['one without', [200, [refused(400, '')]], PREMIUM_FAILED],
    ['a fault of the back end', [200, [refused(500, 'KeyError')]], PREMIUM_FAILED],
    ['several refusals', [200, [refused(400, 'No'), refused(400, 'No')]], PREMIUM_FAILED],
    ['no list', [200, { success: true }], PREMIUM_FAILED],
    ['a right that is missing', [403, { error_code: 40002 }], PREMIUM_FAILED],
  ])('%s changes nothing', async (_, result, text, action = 'premium') => {
    const { store, start, confirm, listings } = await setUp();
    await start(actions[action]);
    const form = store.getState().dialogState.dialogMsg;
    // The dialog's message is the form itself, so the reason is entered through its prop. This has
    // to come before confirm, which replaces the dialog.
    if (action === 'pause')
      act(() => (form as ReactElement<{ setReason: (text: string) => void }>).props.setReason('Sold'));
    expect(await confirm(result)).toMatch(text);
    expect(listings().allListings[0]).toEqual(listed);
  });

  test.each<[string, Answer, RegExp]>([
    ['shows the purchase', [200, { ...listed, is_premium: true }], /^Congratulations/],
    ['does not show it', [200, listed], /^Not confirmed yet: No answer yet/],
    ['cannot be had', [400, {}], /^Not confirmed yet: No answer yet/],
  ])('a purchase without an answer is told by the record of the listing: it %s', async (_, record, text) => {
    const { start, confirm, changes, listings } = await setUp();
    await start(flows => flows.premiumListing(nothing, nothing, [listed]));
    expect(await confirm([504, { message: 'timeout' }], record)).toMatch(text);
    // Even without an answer the purchase goes out once: sending it again could buy it twice.
    expect(changes()).toHaveLength(1);
    // Derived from the expected text: /^Congratulations/ matches this word, while the patterns
    // that begin with "Not confirmed yet" do not.
    const isBought = text.test('Congratulations');
    expect(listings().allListings[0]).toEqual(
      isBought ? expect.objectContaining({ is_premium: true }) : listed,
    );
  });

  test('a deleted listing frees its place: the account is asked how many are live', async () => {
    const { start, confirm, calls } = await setUp();
    await start(flows => flows.deleteListing(nothing, nothing, listed));
    await confirm([200, [{ status: 200, listing: { id: 1 } }]]);
    // Only the asking counts; the fake answers it with 500.
    expect(calls().map(({ path }) => path)).toContain(DETAILS);
  });

  test('a session that is over ends in place of asking for another try', async () => {
    const { store, start, answer } = await setUp();
    await start(flows => flows.deleteListing(nothing, nothing, listed));
    // Pressed directly, because confirm would wait for a closing message, and none comes when the
    // session ends.
    await act(async () => store.getState().dialogState.dialogActions[1]!.callback());
    await answer([401, { status: 'token expired' }]);
    // The token is not renewed, and the logout is sent.
    await answer([401, {}]);
    await answer([200, {}]);
    await waitFor(() => expect(store.getState().authState.isLoggedIn).toBe(false));
    expect(store.getState().dialogState.showDialog).toBe(false);
  });
});

test('a purchase waits until the package is known: one package is quoted first', async () => {
  await signInDealer();
  const { calls } = fakeMarketplace();
  // With userInfo null the kind of package is unknown, so the purchase must open nothing until the
  // account's details have come.
  const { result, store } = renderHookWithProviders(() => useApplyProduct('listings_detail'), {
    auth: { isLoggedIn: true, userInfo: null },
  });
  await act(async () => result.current('premium', [listed]));
  expect(store.getState()).toMatchObject({ dialogState: { showDialog: false }, opsDialogState: {} });

  await act(async () =>
    calls[0]!.answer(200, { accounts: {}, agent_info: { migrated_to_onepackage: true } }),
  );
  // A payload for the sheet, with no dialog beside it, shows that the way for one package was
  // taken.
  await waitFor(() => expect(store.getState().opsDialogState.opsDialogPayload).toBeDefined());
  expect(store.getState().dialogState.showDialog).toBe(false);
});

describe('with one package', () => {
  // A price of 0 beside success: false must not pass for a free product, nor null for a price.
  test.each<[string, Answer]>([
    ['says that it failed', [200, { success: false, aggregate: { [SLUG]: 0 } }]],
    ['is an error', [500, { unexpectedError: true }]],
    ['holds errors only', [200, { errors: ['No price'] }]],
    ['lacks the product', [200, { success: true, aggregate: { [SLUG]: null }, total_credits: 100 }]],
    ['the dealer has no right to', [403, { error_code: 40002 }]],
  ])('a quote that %s offers nothing', async (_, quote) => {
    const { store, start, answer } = await setUp();
    await start(flows => flows.opsPremiumListing(nothing, nothing, [listed]));
    await answer(quote);
    await waitFor(() => expect(store.getState().opsDialogState.opsDialogPayload).toBeUndefined());
    expect(store.getState().toastState).toMatchObject({ showToast: true, toastType: 'error' });
    // A 403 means a missing right and keeps the session, unlike the 401 in the deletion test.
    expect(store.getState().authState.isLoggedIn).toBe(true);
  });

  test('the late quote of a sheet that was replaced is not shown', async () => {
    const { start, answer } = await setUp();
    await start(flows => flows.opsPremiumListing(nothing, nothing, [listed]));
    await start(flows => flows.opsPremiumListing(nothing, nothing, [other]));
    // This answers the first request, made for listed, when the sheet already belongs to other.
    await answer(QUOTE);
    expect(screen.queryByTestId('ops-detail-sheet')).toBeNull();
    // The price of 75 differs from the 60 in QUOTE, so the sheet tells whose quote it shows.
    await answer([200, { aggregate: { [SLUG]: 75 }, total_credits: 100 }]);
    expect(await screen.findByTestId('ops-detail-required-credits')).toHaveTextContent('75');
  });

  test('a product is bought once, with its switch, also for a listing without a row', async () => {
    const { start, answer, confirm, changes, listings } = await setUp();
    await start(flows => flows.opsPremiumListing(nothing, nothing, [linked]));
    await answer(QUOTE);
    fireEvent(await screen.findByTestId('ops-detail-vas-switch'), 'valueChange', true);

    const result = { success: ['3'], product_expiry: '2026-03-24T09:30:00' };
    expect(await confirm([200, { result }])).toMatch(/^Congratulations/);
    expect(changes().map(({ json }) => json)).toEqual([{ ids: ['3'], auto_apply: true }]);
    // With the switch on, the one expiry date serves twice: as the end of premium and as the day
    // it is applied again. The is_auto_feature flag was there before and must survive, so
    // products_info is merged and not replaced.
    expect(listings().currentListing).toMatchObject({
      is_premium: true,
      products_info: {
        is_auto_premium: true,
        will_auto_premium_on: result.product_expiry,
        premium_expires_on: result.product_expiry,
        is_auto_feature: true,
      },
    });
  });

  // A record as a purchase leaves it, with the date it runs until. It has no is_auto_premium, in
  // line with the switch that this test leaves off.
  const bought = {
    ...listed,
    is_premium: true,
    can_premium: false,
    products_info: { premium_expires_on: '2026-03-24T09:30:00' },
  };
  test.each<[string, Listing, RegExp]>([
    ['shows the purchase', bought, /^Congratulations/],
    ['does not show it', listed, PREMIUM_FAILED],
  ])(
    'a purchase that was done for no listing may be the repeat of one that was: the record %s',
    async (_, record, text) => {
      const { start, answer, confirm, listings } = await setUp();
      await start(flows => flows.opsPremiumListing(nothing, nothing, [listed]));
      await answer(QUOTE);
      // An empty success list is an answer, so a record without the purchase means failure here,
      // where a 504 would leave it unconfirmed.
      expect(await confirm([200, { result: { success: [] } }], [200, record])).toMatch(text);
      expect(listings().allListings[0]).toMatchObject(record);
    },
  );

  // An empty 204 is the success; a 200 that holds errors is a failure and leaves the flag on.
  test.each<[Answer, RegExp, boolean]>([
    [[204, undefined], /successfully disabled Auto Apply/, false],
    [[200, { errors: { product_slug: ['No'] } }], /error while disabling/, true],
    [[404, { detail: 'Not found' }], /error while disabling/, true],
  ])('switching off needs no quote; the answer %j', async (result, text, isStillOn) => {
    const { start, confirm, changes, listings } = await setUp();
    // No quote is answered before confirm: if one were asked for, it would take the answer meant
    // for the change.
    await start(flows => flows.opsAutoFeatureListing(nothing, linked));
    expect(await confirm(result)).toMatch(text);
    expect(changes().map(({ method, path }) => `${method} ${path}`)).toEqual([
      'DELETE /dealer/v2/auto-vas/?listing_id=3&category_id=762&product_slug=onepackage-featured_ads',
    ]);
    expect(listings().currentListing).toMatchObject({ products_info: { is_auto_feature: isStillOn } });
  });

  test.each<[Answer, string]>([
    [[200, [refused(409, 'This car is sold.')]], 'Error: This car is sold.'],
    [[403, [refused(409, 'This car is sold.')]], 'Error: This car is sold.'],
    [[200, []], 'Error: Oops, something went wrong'],
  ])('publishing again is refused by %j', async (result, text) => {
    const { start, answer, confirm } = await setUp();
    const paused: Listing = { ...listed, status: 'paused' };
    await start(flows => flows.opsUnpauseListing(nothing, nothing, paused));
    await answer(QUOTE);
    // The record must say paused. By default the fake answers with listed, whose status is live,
    // and that would read as published after all.
    expect(await confirm(result, [200, paused])).toBe(text);
  });
});
