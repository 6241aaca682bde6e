import { getDocumentAsync } from 'expo-document-picker';
import {
  getMediaLibraryPermissionsAsync,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchImageLibraryAsync,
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
import { fileSize } from './pickedFiles';
import { getFileExtension } from './getFileExtension';

/** A failed pick fails with an error whose message is one of these. */
export const FilePickerErrors = {
  CAMERA: 'CameraError',
  MEDIA_LIBRARY: 'MediaLibraryError',
  DOCUMENT_PICKER: 'DocumentPickerError',
  SIZE_ERROR: 'SizeError',
} as const;

export const MAX_UPLOAD_FILE_SIZE_MB = 5;
const BYTES_PER_UNIT = 1024;

/** Every letter stays readable; uncompressed, most phones' photos would be too large to send. */
const PICTURE: ImagePickerOptions = { allowsEditing: true, quality: 0.8 };

export type PickResult = { cancelled: true } | { cancelled: false; uri: string };

/** A file whose size nobody knows passes. */
export async function isFileSizeAllowed(address: string, megabytes: number) {
  const size = await fileSize(address).catch(() => undefined);
  return !size || size / BYTES_PER_UNIT / BYTES_PER_UNIT < megabytes;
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
  return checked(await launchImageLibraryAsync(PICTURE));
}

export async function openDocumentPicker(): Promise<PickResult> {
  try {
    return await checked(await getDocumentAsync({ type: 'application/pdf' }));
  } catch (error) {
    if (error instanceof Error && error.message === FilePickerErrors.SIZE_ERROR) throw error;
    throw new Error(FilePickerErrors.DOCUMENT_PICKER);
  }
}

/** A file as it was picked: not cropped, and of any size. */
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
    await launchImageLibraryAsync({
      quality: PICTURE.quality,
      allowsMultipleSelection: multiple,
      orderedSelection: true,
    }),
  );

export const chooseDocuments = async (types: string[], multiple: boolean) =>
  filesOf(await getDocumentAsync({ type: types, multiple }));

const filesOf = ({ assets }: Picked): PickedFile[] =>
  (assets ?? []).map(({ uri, fileName, name, mimeType }) => ({
    uri,
    name: fileName ?? name ?? uri.slice(uri.lastIndexOf('/') + 1),
    type: mimeType,
  }));

/** On Android the picker writes every picture anew, as PNG or JPEG, and reports the name and type that it had before. */
function picturesOf(picked: Picked) {
  const files = filesOf(picked);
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
  if (!(await isFileSizeAllowed(file.uri, MAX_UPLOAD_FILE_SIZE_MB))) {
    throw new Error(FilePickerErrors.SIZE_ERROR);
  }
  return { ...file, cancelled: false, uri: named(file.uri, file.fileName ?? file.name) };
}

/** A browser's address of a picked file says nothing of its kind; the name after the "#" does, and changes nothing else. */
const named = (uri: string, name?: string | null) =>
  uri.startsWith('blob:') && name ? `${uri}#${encodeURIComponent(name)}` : uri;
