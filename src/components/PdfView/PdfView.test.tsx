import { act, render } from '@testing-library/react-native';
import { PdfView } from './PdfView';

const mockViewer = jest.fn((_: { onLoadComplete: (pages: number, path: string) => void }) => null);
const mockUnlink = jest.fn(async (_: string) => {});
jest.mock('react-native-pdf', () => ({ __esModule: true, default: (props: never) => mockViewer(props) }));
jest.mock('react-native-blob-util', () => ({ fs: { unlink: (path: string) => mockUnlink(path) } }));

test.each([
  ['the copy of a downloaded document', 'https://files.example/signed.pdf', '/cache/5f1c.pdf', true],
  ['no file that the user has picked', 'file:///documents/licence.pdf', '/documents/licence.pdf', false],
])('leaving deletes %s', async (_, source, path, isDeleted) => {
  mockUnlink.mockClear();
  const { unmount } = await render(<PdfView source={source} />);
  await act(async () => mockViewer.mock.lastCall![0].onLoadComplete(2, path));
  await unmount();
  expect(mockUnlink.mock.calls).toEqual(isDeleted ? [[path]] : []);
});
