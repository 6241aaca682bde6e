import { configureStore } from '@reduxjs/toolkit';
import { type FakeAnswer, fakeBackOffice, held } from '../../test/fakeBackOffice';
import { getUserImage, setUser, setUserAuctions, signedOut, user } from './userState';

jest.mock('../Client/networkState', () => ({
  getNetworkState: async () => ({ isConnected: true, type: 'wifi' }),
}));

const newStore = () => configureStore({ reducer: { user } });

test('later pages of auctions are added to the first', () => {
  const store = newStore();
  const load = (current_page: number, auctions: string[]) =>
    store.dispatch(setUserAuctions({ pagination: { current_page }, auctions }));
  load(1, ['former']);
  load(1, ['a', 'b']);
  load(2, ['c']);
  expect(store.getState().user.userAuctions).toEqual(['a', 'b', 'c']);
});

test.each([
  [true, { original: 'me.jpg' }],
  [false, {}],
])('the picture is shown to its own user only (still signed in: %s)', async (isSignedIn, picture) => {
  const late = held<FakeAnswer>();
  fakeBackOffice({ 'api/users/4182': () => late.answer });
  const store = newStore();
  store.dispatch(setUser({ id: 4182, email: 'khalid@alnoor.example' }));
  const loaded = store.dispatch(getUserImage(4182));
  if (!isSignedIn) store.dispatch(signedOut());
  late.release({ body: { user: { picture: { original: 'me.jpg' } } } });
  await loaded;
  expect(store.getState().user.userPicture).toEqual(picture);
});
