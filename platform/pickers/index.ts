import { getDocumentAsync } from 'expo-document-picker';
import {
  getMediaLibraryPermissionsAsync,
  type ImagePickerOptions,
  type ImagePickerResult,
  type PermissionResponse,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import {
  type CameraLabels,
  getCameraPermissionsAsync,
  requestCameraPermissionsAsync,
  takePicture,
} from './camera';
import { isAndroid, isDrawnByBrowser } from '../device';
import { FilePickerErrors } from './errors';
import { fileSize } from './pickedFiles';
import { getFileExtension } from './getFileExtension';
import { choosePhotos } from './photos';

export { FilePickerErrors };

export const MAX_UPLOAD_FILE_SIZE_MB = 5;
const BYTES_PER_UNIT = 1024;

/** Every letter stays readable; uncompressed, most phones' photos would be too large to send. */
const PICTURE: ImagePickerOptions = { allowsEditing: true, quality: 0.8 };

export type PickResult = { cancelled: true } | { cancelled: false; uri: string };

/** A file whose size nobody knows passes. */
async function refuseBySize(address: string, megabytes = Infinity) {
  const size = await fileSize(address).catch(() => undefined);
  if (size === 0) throw new Error(FilePickerErrors.UNUSABLE);
  if (size && size / BYTES_PER_UNIT / BYTES_PER_UNIT >= megabytes)
    throw new Error(FilePickerErrors.SIZE_ERROR);
}

export async function openCamera(labels: CameraLabels): Promise<PickResult> {
  await permit(getCameraPermissionsAsync, requestCameraPermissionsAsync, FilePickerErrors.CAMERA);
  return checked(await takePicture(PICTURE, labels));
}

export async function openImageLibrary(): Promise<PickResult> {
  await permit(
    getMediaLibraryPermissionsAsync,
    requestMediaLibraryPermissionsAsync,
    FilePickerErrors.MEDIA_LIBRARY,
  );
  return checked(await choosePhotos(PICTURE));
}

export async function openDocumentPicker(): Promise<PickResult> {
  const picking = getDocumentAsync({ type: 'application/pdf' }).catch(() => {
    throw new Error(FilePickerErrors.DOCUMENT_PICKER);
  });
  return checked(await picking);
}

/** A file as it was picked: not cropped, and as large as it is. */
export interface PickedFile {
  uri: string;
  name: string;
  /** Its MIME type. */
  type?: string;
}

/** This and the next two give no file when the user leaves the picker. */
export async function takeWholePhoto(labels: CameraLabels) {
  await permit(getCameraPermissionsAsync, requestCameraPermissionsAsync, FilePickerErrors.CAMERA);
  return picturesOf(await takePicture({ quality: PICTURE.quality }, labels));
}

export const choosePictures = async (multiple: boolean) =>
  picturesOf(
    await choosePhotos({
      quality: PICTURE.quality,
      allowsMultipleSelection: multiple,
      orderedSelection: true,
    }),
  );

export const chooseDocuments = async (types: string[], multiple: boolean) =>
  filesOf(await getDocumentAsync({ type: types, multiple }));

async function filesOf({ assets }: Picked): Promise<PickedFile[]> {
  const files = assets ?? [];
  await Promise.all(files.map(({ uri }) => refuseBySize(uri)));
  return files.map(({ uri, fileName, name, mimeType }) => ({
    uri,
    name: fileName ?? name ?? uri.slice(uri.lastIndexOf('/') + 1),
    type: mimeType,
  }));
}

/** On Android the picker writes every picture anew, as PNG or JPEG, and reports the name and type that it had before. */
async function picturesOf(picked: Picked) {
  const files = await filesOf(picked);
  return isAndroid && !isDrawnByBrowser ? files.map(asWritten) : files;
}

function asWritten({ uri, name }: PickedFile): PickedFile {
  const isPng = getFileExtension(uri) === 'png';
  return {
    uri,
    name: name.replace(/(\.\w+)?$/, isPng ? '.png' : '.jpg'),
    type: isPng ? 'image/png' : 'image/jpeg',
  };
}

type Permission = Pick<PermissionResponse, 'granted'>;

async function permit(look: () => Promise<Permission>, ask: () => Promise<Permission>, refusal: string) {
  if (!(await look()).granted && !(await ask()).granted) throw new Error(refusal);
}

type Picked = Pick<ImagePickerResult, 'canceled'> & {
  assets: { uri: string; fileName?: string | null; name?: string; mimeType?: string }[] | null;
};

async function checked({ canceled, assets }: Picked): Promise<PickResult> {
  const file = assets?.[0];
  if (canceled || !file) return { cancelled: true };
  await refuseBySize(file.uri, MAX_UPLOAD_FILE_SIZE_MB);
  return { ...file, cancelled: false, uri: named(file.uri, file.fileName ?? file.name) };
}

/** A browser's address of a picked file says nothing of its kind; the name after the "#" does, and changes nothing else. */
const named = (uri: string, name?: string | null) =>
  uri.startsWith('blob:') && name ? `${uri}#${encodeURIComponent(name)}` : uri;
