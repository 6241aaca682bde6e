import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import * as picker from 'expo-image-picker';
import { openCamera, openDocumentPicker, openImageLibrary } from '.';

jest.mock('expo-document-picker');
jest.mock('expo-file-system');
jest.mock('expo-image-picker');

const phone = jest.mocked(picker);
const labels = { takePhoto: 'Take photo', cancel: 'Cancel' };
const LIMIT = 5 * 1024 * 1024;
const uri = 'file:///cache/scan.jpeg';
const picked = { canceled: false, assets: [{ uri }] } as never;

const granted = { granted: true } as never;
const refused = { granted: false } as never;
const sized = (size?: number) => jest.mocked(File.prototype.info).mockReturnValue({ exists: true, size });

beforeEach(() => {
  jest.resetAllMocks();
  phone.getCameraPermissionsAsync.mockResolvedValue(granted);
  phone.getMediaLibraryPermissionsAsync.mockResolvedValue(granted);
  phone.launchCameraAsync.mockResolvedValue(picked);
  phone.launchImageLibraryAsync.mockResolvedValue(picked);
  jest.mocked(getDocumentAsync).mockResolvedValue(picked);
  sized(1);
});

test('a refused camera stays shut, and leaves the photos alone', async () => {
  phone.getCameraPermissionsAsync.mockResolvedValue(refused);
  phone.requestCameraPermissionsAsync.mockResolvedValue(refused);
  await expect(openCamera(labels)).rejects.toThrow('CameraError');
  expect(phone.launchCameraAsync).not.toHaveBeenCalled();
  expect(await openImageLibrary()).toMatchObject({ uri });

  phone.requestCameraPermissionsAsync.mockResolvedValue(granted);
  expect(await openCamera(labels)).toMatchObject({ uri });
});

test.each(Object.entries({ openCamera: () => openCamera(labels), openImageLibrary, openDocumentPicker }))(
  '%s takes files below 5 MB that are not empty',
  async (_, open) => {
    sized(LIMIT);
    await expect(open()).rejects.toThrow('SizeError');
    sized(0);
    await expect(open()).rejects.toThrow('UnusableFileError');
    for (const size of [LIMIT - 1, undefined]) {
      sized(size);
      expect(await open()).toMatchObject({ uri });
    }
  },
);

test('whatever else fails in the document picker has one name', async () => {
  jest.mocked(getDocumentAsync).mockRejectedValue(new Error('no app for it'));
  await expect(openDocumentPicker()).rejects.toThrow('DocumentPickerError');
});
