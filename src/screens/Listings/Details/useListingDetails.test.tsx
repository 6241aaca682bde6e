/*
 * Runs useListingDetails inside a real navigator and store against a fake marketplace. Each test
 * opens the page, waits for a request to appear in calls, answers or drops it by hand, and then
 * looks at what the hook last returned, at close, or at the current route. Since nothing is
 * answered by itself, a test can act while a load is still under way.
 */
import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { routeName } from '#/core/routes';
import { setIsRefreshDetails, showRecord, updateListing } from '#/features/listings';
import { fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { renderWithProviders } from '#test/renderWithProviders';
import { useListingDetails } from './useListingDetails';

const Stack = createNativeStackNavigator();
/**
 * Covers the page without unmounting it, so the hook goes on living below.
 */
const Above = () => null;

async function openPage(listing_uuid = 'a-1') {
  await signInDealer();
  const { calls } = fakeMarketplace();
  const close = jest.fn();
  const drawn = jest.fn<void, [ReturnType<typeof useListingDetails>]>();
  function Page() {
    const page = useListingDetails({ listing_uuid, close });
    // Has no dependency list, so it records the hook's result after each committed render.
    useEffect(() => drawn(page));
    return null;
  }
  const navigation = createNavigationContainerRef<ParamListBase>();
  const { store } = renderWithProviders(
    <Stack.Navigator>
      <Stack.Screen name="Page" component={Page} />
      <Stack.Screen name="Above" component={Above} />
      <Stack.Screen name={routeName('HibernatedUserScreen')} component={Above} />
    </Stack.Navigator>,
    { navigation },
  );
  return {
    store,
    calls,
    close,
    navigation,
    // A function, not a value, so that each call reads the newest render.
    page: () => drawn.mock.lastCall![0],
    // Answers the latest request, so a test first waits until calls has the length it expects. The
    // act lets the state changes that follow settle.
    async answer(status: number, body: object) {
      await act(async () => calls.at(-1)!.answer(status, body));
    },
  };
}

const live = { id: 'a-1', legacy_id: 1, status: 'live' };

test('a page follows what the product flows make of its listing, and loads it again on demand, once at a time', async () => {
  const { store, calls, page, answer } = await openPage();
  await waitFor(() => expect(calls).toHaveLength(1));
  // Asked for while the first load is still running: the wish is dropped, not queued, so there is
  // still one request.
  await act(async () => store.dispatch(setIsRefreshDetails(true)));
  expect(calls).toHaveLength(1);
  await answer(200, live);
  expect(page()).toMatchObject({ isLoading: false, listing: live, details: live });

  // Holds just the id and the changed field; the rest of the listing has to survive the update.
  const change = { id: 'a-1', is_premium: true };
  await act(async () => store.dispatch(updateListing({ operation: 'updated', listing: change })));
  expect(page().listing).toEqual({ ...live, ...change });

  await act(async () => store.dispatch(setIsRefreshDetails(true)));
  await waitFor(() => expect(calls).toHaveLength(2));
  // The store's listing is cleared for the reload, so details is gone, but the page goes on
  // showing the listing it had, change included.
  expect(page()).toMatchObject({ isLoading: true, listing: change, details: undefined });
  // The hook takes the wish back itself; left at true, a later one would not be noticed.
  expect(store.getState().listingState.isRefreshDetails).toBe(false);
  await answer(200, live);
  // The new answer replaces the listing instead of being merged into it, so is_premium is gone
  // again.
  expect(page().listing).toEqual(live);
});

test('a page whose listing cannot be had anew keeps what it shows', async () => {
  const { store, calls, close, page, answer } = await openPage();
  await waitFor(() => expect(calls).toHaveLength(1));
  await answer(200, live);
  await act(async () => store.dispatch(setIsRefreshDetails(true)));
  await waitFor(() => expect(calls).toHaveLength(2));
  // The request ends without any answer. The details held before the reload are put back into the
  // store, which is why hasFailed stays false.
  await act(async () => calls[1]!.drop());
  expect(close).not.toHaveBeenCalled();
  expect(page()).toMatchObject({ isLoading: false, listing: live, details: live });
});

test('a page that could not be loaded says so; one that failed below another screen loads again on return', async () => {
  const { calls, close, page, answer, navigation } = await openPage();
  await waitFor(() => expect(calls).toHaveLength(1));
  await act(async () => navigation.navigate('Above'));
  // Fails while the page is covered, so the failure waits for the return.
  await answer(500, { detail: 'Server error' });

  await act(async () => navigation.goBack());
  await waitFor(() => expect(calls).toHaveLength(2));
  // The second load clears the earlier failure as it starts; only its own failure, with the page
  // in front, is shown.
  expect(page().hasFailed).toBe(false);
  await answer(500, { detail: 'Server error' });
  expect(page()).toMatchObject({ listing: undefined, hasFailed: true, isLoading: false });
  expect(close).not.toHaveBeenCalled();
});

test.each([
  ['sleeps', 40001, 'HibernatedUserScreen'],
  ['lacks a right', 40002, 'Page'],
])('the page of a dealership that %s (%i) ends on %s', async (_, error_code, end) => {
  const { calls, answer, navigation } = await openPage();
  await waitFor(() => expect(calls).toHaveLength(1));
  await answer(403, { error_code });
  // Only the sleeping case leads to a route whose name must be looked up; 'Page' is not in the
  // table and stands for itself.
  const names = { HibernatedUserScreen: routeName('HibernatedUserScreen') };
  expect(navigation.getCurrentRoute()?.name).toBe(names[end as keyof typeof names] ?? end);
});

test('a listing that is gone closes its page, but calls nobody away from a screen above', async () => {
  const { calls, close, answer, navigation } = await openPage();
  await waitFor(() => expect(calls).toHaveLength(1));
  await act(async () => navigation.navigate('Above'));
  await answer(404, { detail: 'Not found' });
  // The page remembers a failure instead of closing, and that makes it ask again on return.
  expect(close).not.toHaveBeenCalled();

  await act(async () => navigation.goBack());
  await waitFor(() => expect(calls).toHaveLength(2));
  await answer(404, { detail: 'Not found' });
  expect(close).toHaveBeenCalledTimes(1);
});

test('a page closes once an action has found its listing deleted', async () => {
  const { store, calls, close, answer } = await openPage();
  await waitFor(() => expect(calls).toHaveLength(1));
  await answer(200, live);
  // Another listing's record is no concern of this page, so no request follows.
  await act(async () => store.dispatch(showRecord('a-2', undefined)));
  expect(calls).toHaveLength(1);
  // The same for its own id makes the page ask again; it closes only when the marketplace answers
  // 404.
  await act(async () => store.dispatch(showRecord('a-1', undefined)));
  await waitFor(() => expect(calls).toHaveLength(2));
  await answer(404, { detail: 'Not found' });
  expect(close).toHaveBeenCalledTimes(1);
});

test('a link to anything but a listing asks for nothing', async () => {
  // The id is checked before the first await, so close has already been called when openPage is
  // done.
  const { calls, close } = await openPage('../../v1/remove-account/#');
  expect(close).toHaveBeenCalledTimes(1);
  expect(calls).toHaveLength(0);
});
