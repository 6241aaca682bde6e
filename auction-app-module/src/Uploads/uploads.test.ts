/*
 * Runs picking, scaling, storing and attaching against a faked phone, storage and back office.
 * Pictures come from the mocked picker, the upload address from `fakeBackOffice`, and the bytes
 * end in `upload`, whose calls show what was sent. Several tests start another session in the
 * middle of a step, to see that the late result is dropped. The fakes are set anew before each
 * test.
 */
import { File } from 'expo-file-system';
import { ImageManipulator } from 'expo-image-manipulator';
import * as picker from 'expo-image-picker';
import { fakeBackOffice } from '../../test/fakeBackOffice';
import { AVATAR, CAMERA, EMIRATE_IDS, GALLERY, PAYMENT_PROOF } from '../Constants/Constants';
import { beginSession } from '../Session/currentSession';
import { attachFileToModel, pickFile, storeFile } from './FileUploadHelper';
import { asFailed, asStored, type UploadFile } from './UploadFile';

jest.mock('expo-image-picker');
jest.mock('expo-file-system', () => ({ File: jest.fn() }));
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: { manipulate: jest.fn() },
  SaveFormat: { JPEG: 'jpeg' },
}));

const phone = jest.mocked(picker);
/**
 * Stands for the storage. It is called with the file's uri, then the address, then the options, so
 * `calls[0][2]` holds the headers.
 */
const upload = jest.fn();
let backOffice: ReturnType<typeof fakeBackOffice>;

/**
 * The name serves as the key too, so names must differ within one list.
 */
const picked = (name: string): UploadFile => ({
  key: name,
  name,
  uri: `file:///${name}`,
  type: 'image/png',
  isUploading: true,
  uploaded: false,
  error: false,
});

beforeEach(() => {
  jest.clearAllMocks();
  // `clearAllMocks` forgets calls but keeps implementations, so a failing status from an earlier
  // test has to be overwritten here.
  upload.mockResolvedValue({ status: 200 });
  jest
    .mocked(File)
    .mockImplementation(uri => ({ upload: (...sent: unknown[]) => upload(uri, ...sent) }) as never);
  // Each address request is answered with attachment id 48, the id expected wherever a file is
  // stored.
  backOffice = fakeBackOffice({ 'api/': () => ({ body: { id: 48, url: 'https://storage.example/48' } }) });
});

it('picks several pictures in their order, and nothing from a picker that is left or refused', async () => {
  // The second picture has no `fileName`, so its name is taken from the end of its uri: '2.png'.
  phone.launchImageLibraryAsync.mockResolvedValueOnce({
    assets: [{ uri: 'file:///cache/1.png', fileName: 'slip.png' }, { uri: 'file:///cache/2.png' }],
  } as never);
  expect((await pickFile(GALLERY, true))?.map(({ name }) => name)).toEqual(['slip.png', '2.png']);

  phone.launchImageLibraryAsync.mockResolvedValueOnce({ canceled: true, assets: null });
  expect(await pickFile(GALLERY)).toBeUndefined();
  // Both answers are needed: the permission is neither held already nor granted when asked for.
  phone.getCameraPermissionsAsync.mockResolvedValue({ granted: false } as never);
  phone.requestCameraPermissionsAsync.mockResolvedValue({ granted: false } as never);
  expect(await pickFile(CAMERA)).toBeUndefined();
});

// Each row holds the original name and type, the file written to the cache, then the name and type
// to be sent. Only the last ending is replaced: 'car.photo.webp' becomes 'car.photo.jpg'.
it.each([
  ['IMG_1.HEIC', 'image/heic', '1.jpeg', 'IMG_1.jpg', 'image/jpeg'],
  ['car.photo.webp', 'image/webp', '1.webp', 'car.photo.jpg', 'image/jpeg'],
  ['slip.PNG', 'image/png', '1.png', 'slip.png', 'image/png'],
])('sends %s as what Android made of it', async (fileName, mimeType, written, name, type) => {
  const asset = { uri: `file:///cache/${written}`, fileName, mimeType };
  phone.launchImageLibraryAsync.mockResolvedValueOnce({ assets: [asset] } as never);
  const [file] = (await pickFile(GALLERY))!;
  // A payment proof is not scaled down, so the name and type come from the picking alone.
  await storeFile(file!, PAYMENT_PROOF);
  expect(backOffice.requests[0]!.path).toContain(`file_name=${name}`);
  expect(upload.mock.calls[0][2].headers).toEqual({ 'Content-Type': type });
});

// The last ending decides, in either case of letters: 'IMG_0001.HEIC' overrides the 'image/png'
// that `picked` sets, while 'photo.heic.png' does not.
it.each([
  ['IMG_0001.HEIC', 'image/heic'],
  ['photo.heic.png', 'image/png'],
  ['a & b #2.png', 'image/png'],
])('sends %s as %s, with no other header', async (name, type) => {
  expect(await storeFile(picked(name), EMIRATE_IDS, 31)).toBe(48);
  // Parsed back, so that an unescaped `&` would show as a `file_name` cut short.
  const query = new URLSearchParams(backOffice.requests[0]!.path.split('?')[1]);
  expect(Object.fromEntries(query)).toEqual({ key: 'documents', file_name: name, label_id: '31' });
  const [uri, url, { httpMethod, headers }] = upload.mock.calls[0];
  expect([uri, url, httpMethod]).toEqual([`file:///${name}`, 'https://storage.example/48', 'PUT']);
  // The whole object is compared, so an additional header fails the test.
  expect(headers).toEqual({ 'Content-Type': type });
});

// Only 200 counts as stored, so even a 204 fails. The last number is the attempts of the kind.
it.each([
  [EMIRATE_IDS, 403, 2],
  [PAYMENT_PROOF, 204, 1],
] as const)('gives %s up after status %d, %d times', async (kind, status, attempts) => {
  upload.mockResolvedValue({ status });
  await expect(storeFile(picked('a.png'), kind)).rejects.toThrow('Uploading failed to s3bucket');
  // The address is requested once, before the loop, and used again for the second attempt.
  expect([backOffice.requests.length, upload.mock.calls.length]).toEqual([1, attempts]);
});

it('attaches nothing to the account that has signed in during the upload', async () => {
  // The storage answers 200, so the change of session alone keeps the file from being attached. A
  // late failure is not reported either.
  upload.mockImplementation(async () => beginSession('another') && { status: 200 });
  const [attach, onFailure] = [jest.fn(), jest.fn()];
  await attachFileToModel([picked('a.png')], jest.fn(), AVATAR, { attach, onFailure });
  expect([attach.mock.calls, onFailure.mock.calls]).toEqual([[], []]);
});

it('sends no picture that was picked or scaled down while the account changed', async () => {
  phone.launchImageLibraryAsync.mockImplementationOnce(async () => {
    beginSession('another');
    return { assets: [{ uri: 'file:///cache/1.png' }] } as never;
  });
  expect(await pickFile(GALLERY)).toBeUndefined();

  // At 10 by 10 no copy is needed, yet the session has changed while measuring. `storeFile` must
  // stop before it asks for an address, hence no request at all.
  const renderAsync = async () => beginSession('a third') && { width: 10, height: 10 };
  jest.mocked(ImageManipulator.manipulate).mockReturnValueOnce({ renderAsync } as never);
  await attachFileToModel([picked('a.png')], jest.fn(), AVATAR);
  expect(backOffice.requests).toEqual([]);
});

it('takes up only what is not stored, and fails a file that cannot be attached', async () => {
  const [stored, failed] = [asStored(picked('a.png'), 7), asFailed(picked('b.png'))];
  const [onChange, onFailure] = [jest.fn(), jest.fn()];
  // Only the first call is refused; the second run gets through.
  const attach = jest.fn().mockRejectedValueOnce(new Error('refused'));
  await attachFileToModel([stored, failed], onChange, AVATAR, { attach, onFailure });
  // The same list can go in again, as the first run made new records and left these alone.
  await attachFileToModel([stored, failed], onChange, AVATAR, { attach, onFailure });
  // The refused run ends in a record equal to `failed`, the next in one with id 48. The file is
  // uploaded both times, since a failed record keeps no id.
  expect(onChange.mock.calls).toEqual([[[stored, failed]], [[stored, asStored(failed, 48)]]]);
  expect([upload.mock.calls.length, onFailure.mock.calls.length]).toEqual([2, 1]);
});

// The longer side is brought to 800: 960 by 720 is resized by width, 720 by 960 by height. Exactly
// 800 is left alone, and identity papers keep their size whatever it is.
it.each([
  [AVATAR, 960, 720, [[{ width: 800 }]], 'small'],
  [AVATAR, 720, 960, [[{ height: 800 }]], 'small'],
  [AVATAR, 800, 800, [], 'file:///a.png'],
  [EMIRATE_IDS, 4000, 3000, [], 'file:///a.png'],
] as const)('scales %s of %d by %d to %j', async (kind, width, height, sizes, sent) => {
  const picture = {
    resize: jest.fn().mockReturnThis(),
    // Gives the same measures after resizing too, as only the first rendering is measured.
    renderAsync: async () => ({ width, height, saveAsync: async () => ({ uri: 'small' }) }),
  };
  jest.mocked(ImageManipulator.manipulate).mockReturnValue(picture as never);
  await storeFile(picked('a.png'), kind);
  expect([picture.resize.mock.calls, upload.mock.calls[0][0]]).toEqual([sizes, sent]);
});
