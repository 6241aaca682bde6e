/*
 * Encodes a field from `formFile` with the converter of Expo's own `fetch` and compares the whole
 * multipart body, line breaks included.
 */
import { formFile } from './formFile';

const { convertFormDataAsync } = jest.requireActual<{
  convertFormDataAsync: (form: object, boundary: string) => Promise<{ body: Uint8Array }>;
}>('expo/src/winter/fetch/convertFormData');

// The fake file's content repeats its address, so the expected body also proves that `formFile`
// handed the address on unchanged.
jest.mock('expo-file-system', () => ({
  File: function (address: string) {
    return { bytes: async () => new TextEncoder().encode(`content of ${address}`) };
  },
}));

test("the phone's own fetch can send it", async () => {
  const field = await formFile('file:///cache/a.tmp', 'AGR-7.pdf', 'application/pdf');
  const { body } = await convertFormDataAsync({ entries: () => [['document', field]] }, 'BOUNDARY');
  expect(new TextDecoder().decode(body)).toBe(
    [
      '--BOUNDARY',
      'content-disposition: form-data; name="document"; filename="AGR-7.pdf"',
      'content-type: application/pdf',
      '',
      'content of file:///cache/a.tmp',
      '--BOUNDARY--',
      '',
    ].join('\r\n'),
  );
});
