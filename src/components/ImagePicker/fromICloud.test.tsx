import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { ImagePicker } from '.';

jest.mock('expo-image-picker');
jest.mock('@sellvane/platform/pickers/permit', () => ({ permit: jest.fn() }));
jest.mock('@sellvane/platform/device', () => ({
  ...jest.requireActual('@sellvane/platform/device'),
  isIOS: true,
  isAndroid: false,
}));
jest.useFakeTimers();

test('a loader shows while an iPhone fetches the photo that was chosen, for which the sheet had to go', async () => {
  let fetched!: (photo: object) => void;
  jest.mocked(launchImageLibraryAsync).mockReturnValue(new Promise(resolve => (fetched = resolve as never)));
  const titles = { takePhotoTitle: 'Photo', uploadImageTitle: 'Picture', uploadDocumentTitle: 'Document' };
  await render(
    <ImagePicker open onClose={jest.fn()} {...titles} onSuccess={jest.fn()} onError={jest.fn()} />,
  );
  await fireEvent.press(screen.getByTestId('image-picker-library'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByTestId('image-picker-library')).toBeNull();
  screen.getByLabelText('Loading');

  await act(async () => fetched({ canceled: true, assets: null }));
  screen.getByTestId('image-picker-library');
  expect(screen.queryByLabelText('Loading')).toBeNull();
});
