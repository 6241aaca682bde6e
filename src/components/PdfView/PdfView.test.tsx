import { act, render } from '@testing-library/react-native';
import { File } from 'expo-file-system';
import { PdfView } from './PdfView';

const mockFiles = new Set<string>();
const mockViewer = jest.fn((_: { source: { uri: string } }) => null);
jest.mock('react-native-pdf', () => ({ __esModule: true, default: (props: never) => mockViewer(props) }));
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  File: class {
    static downloadFileAsync: unknown;
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    get exists() {
      return mockFiles.has(this.uri);
    }
    delete() {
      mockFiles.delete(this.uri);
    }
  },
}));

const PICKED = 'file:///documents/licence.pdf';
const SIGNED = 'https://files.example/signed.pdf';

test.each([
  ['a downloaded document', SIGNED, true],
  ['one that was left while it was loading', SIGNED, false],
  ['a file that the user has picked', PICKED, true],
])('%s leaves nothing on the phone, and takes nothing away', async (_, source, isShown) => {
  mockFiles.clear();
  mockFiles.add(PICKED);
  let arrive = () => {};
  File.downloadFileAsync = (_url, file) =>
    new Promise(resolve => {
      arrive = () => {
        mockFiles.add(file.uri);
        resolve(file as File);
      };
    });

  const { unmount } = await render(<PdfView source={source} />);
  if (isShown) {
    await act(async () => arrive());
    expect(mockFiles).toContain(mockViewer.mock.lastCall![0].source.uri);
  }
  await unmount();
  if (!isShown) await act(async () => arrive());
  expect([...mockFiles]).toEqual([PICKED]);
});
