/*
 * Checks how a changed or removed profile picture travels from the source sheet to the back office
 * and back to the screen. The pickers, the upload and the network state are mocked, while the
 * avatar logic and the store are real. Each test opens a screen with its own answer to the save,
 * chooses a source, and then watches the address drawn and the bodies sent.
 */
import { choosePictures } from '@sellvane/platform/pickers';
import { putFile } from '@sellvane/platform/pickers/pickedFiles';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type FakeAnswer, fakeBackOffice, held } from '../../../test/fakeBackOffice';
import { bidder, renderInAuctions } from '../../../test/renderInAuctions';
import { setUserImage } from '../../State/userState';
import { SettingsScreen } from '../More/SettingsScreen';
import { EditProfile } from './EditProfile';

jest.mock('../../Client/networkState', () => ({ getNetworkState: async () => ({ isConnected: true }) }));
// Inside the dealer app the avatar has no button, so the tests have to run as if outside it.
jest.mock('../../Config/tenants', () => ({ useIsZiredoDed: () => false }));
jest.mock('@sellvane/platform/pickers');
jest.mock('@sellvane/platform/pickers/pickedFiles');
// A plain View keeps the source prop as it was given, which is how shown() reads the address. The
// require stands inside the factory because jest lifts mocks above the imports.
jest.mock('expo-image', () => ({ Image: require('react-native').View }));

const pictured = (url: string) => ({ body: { user: { id: bidder.id, picture: { original: url, url } } } });
const shown = () => screen.queryByTestId('avatar-picture')?.props.source;

/**
 * Renders the screen with a stored picture and returns a function that lists the user part of each
 * save sent so far.
 */
function open(
  Screen: () => React.JSX.Element,
  save: () => FakeAnswer | Promise<FakeAnswer>,
  stored = 'old.jpg',
) {
  jest.mocked(choosePictures).mockResolvedValue([{ uri: 'file:///me.png', name: 'me.png' }]);
  jest.mocked(putFile).mockResolvedValue(200);
  const backOffice = fakeBackOffice({
    'api/avatars/': () => ({ body: { id: 48, url: 'https://storage.example/48' } }),
    'api/users/': save,
    'api/auction/auction_users/': () => pictured('processed.jpg'),
  });
  const { store } = renderInAuctions(<Screen />, { user: { ...bidder, first_name: 'Khalid' } });
  act(() => void store.dispatch(setUserImage({ original: stored, url: stored })));
  return () => backOffice.to('api/users/').map(({ body }) => body.user);
}

function choose(source: string) {
  fireEvent.press(screen.getByLabelText('Change the picture'));
  fireEvent.press(screen.getByText(source));
}

// With fake timers waitFor moves the clock on itself, so the two-second wait costs no real time.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The held answer keeps the save pending long enough to see the loader. "Restricted" counts as no
// address, hence no picture at first. Afterwards the picked file is expected although the save
// answered "new.jpg", so this tab prefers the picked file.
test('the More tab spins until the picture is saved, then shows the picked file', async () => {
  const saving = held<FakeAnswer>();
  const saved = open(SettingsScreen, () => saving.answer, 'Restricted');
  expect(shown()).toBeUndefined();
  choose('Gallery');
  await waitFor(() => expect(saved()).toEqual([{ first_name: 'Khalid', picture_id: 48 }]));
  screen.getByTestId('auction-loader');
  saving.release(pictured('new.jpg'));
  await waitFor(() => expect(shown()).toBe('file:///me.png'));
});

test('the form shows the saved picture, and the processed one two seconds later', async () => {
  open(EditProfile, () => pictured('new.jpg'));
  choose('Upload Photo');
  await waitFor(() => expect(shown()).toBe('new.jpg'));
  // The second read starts 2000 ms after the save, beyond waitFor's usual limit of one second, so
  // the limit is raised to 2500.
  await waitFor(() => expect(shown()).toBe('processed.jpg'), { timeout: 2500 });
});

// Both refusals end at "old.jpg" by different ways: a failed upload is filtered out of the picked
// files, and a failed removal never reaches the onSuccess that clears the store.
test.each(['Gallery', 'Remove Photo'])(
  'a refused "%s" tells why and shows the stored picture',
  async source => {
    open(SettingsScreen, () => ({ status: 422, body: { error: `No to ${source}` } }));
    choose(source);
    await screen.findByText(`No to ${source}`);
    await waitFor(() => expect(shown()).toBe('old.jpg'));
  },
);

test('a removed picture leaves the placeholder', async () => {
  const saved = open(SettingsScreen, () => pictured(''));
  choose('Remove Photo');
  await waitFor(() => expect(shown()).toBeUndefined());
  expect(saved()).toEqual([{ first_name: 'Khalid', picture_id: null }]);
});
