/*
 * Plays a removal whose answer gets lost, and asks about a second employee before the outcome of
 * the first is known. The fake marketplace shares two flags with the test: whether the line is
 * down and whether the first employee still exists.
 */
import { answers } from '@sellvane/platform/requests/changes';
import { act, waitFor } from '@testing-library/react-native';
import { watchChanges } from '#/core/client';
import { type FakeCall, fakeMarketplace, signInDealer } from '#test/fakeMarketplace';
import { renderHookWithProviders } from '#test/renderWithProviders';
import { useRemoveEmployee } from './useRemoveEmployee';

test('the late outcome of one removal does not answer the question about the next', async () => {
  await signInDealer();
  let [isLineDown, isSaraThere] = [false, true];
  // A POST takes effect but its answer is dropped: the line goes down and employee 4 is gone.
  // Later the list holds 5 alone, from which the first removal can be told to have worked.
  const reply = (call: FakeCall) => {
    if (call.method === 'POST') isSaraThere = !(isLineDown = true);
    if (isLineDown) call.drop();
    else call.answer(200, isSaraThere ? [{ id: 4 }, { id: 5 }] : [{ id: 5 }]);
  };
  fakeMarketplace(new Proxy({}, { get: () => reply }));
  const told = jest.fn();
  const stopWatching = watchChanges(async () => [], told);
  const { result, store } = renderHookWithProviders(useRemoveEmployee, { auth: { isLoggedIn: true } });
  const dialog = () => store.getState().dialogState;

  await act(async () => result.current({ id: 4, permission: 'view' }));
  // The second action is the confirm button; cancel comes first.
  await act(async () => dialog().dialogActions[1]!.callback());
  await waitFor(() => expect(store.getState().toastState.toastMsg).toMatch(/^No answer came/));
  await act(async () => result.current({ id: 5, permission: 'manage' }));
  const question = dialog();
  isLineDown = false;
  await act(async () => answers.notify());
  await waitFor(() => expect(told).toHaveBeenCalled());
  // Compared by identity, so even an equal dialog shown anew would fail.
  expect(dialog()).toBe(question);
  stopWatching();
});
