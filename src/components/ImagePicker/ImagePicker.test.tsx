import { fireEvent, render, screen } from '@testing-library/react-native';
import { getDocumentAsync } from 'expo-document-picker';
import { ImagePicker } from '.';

jest.mock('expo-document-picker');

test('a double tap opens one picker, and reports the file alone', async () => {
  const choose: ((picked: object) => void)[] = [];
  jest.mocked(getDocumentAsync).mockImplementation(() => {
    // As phones do.
    if (choose.length) return Promise.reject(new Error('Different document picking in progress'));
    return new Promise(resolve => choose.push(resolve as never));
  });
  const [onSuccess, onError] = [jest.fn(), jest.fn()];
  const titles = { takePhotoTitle: 'Photo', uploadImageTitle: 'Picture', uploadDocumentTitle: 'Document' };
  await render(<ImagePicker open onClose={jest.fn()} {...titles} onSuccess={onSuccess} onError={onError} />);

  const row = screen.getByTestId('image-picker-document');
  await fireEvent.press(row);
  await fireEvent.press(row);
  choose[0]!({ canceled: false, assets: [{ uri: 'file:///cache/licence.pdf' }] });
  await screen.findByTestId('image-picker-document');
  expect(onError).not.toHaveBeenCalled();
  expect(onSuccess.mock.calls).toMatchObject([[{ uri: 'file:///cache/licence.pdf' }]]);
});
