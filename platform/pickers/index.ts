import {
  getMediaLibraryPermissionsAsync,
  type ImagePickerOptions,
  requestMediaLibraryPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { isAndroid, isDrawnByAndroid, isDrawnByBrowser } from '../device';
import { type CameraLabels, takePicture } from './camera';
import { FilePickerErrors } from './errors';
import { chooseFiles } from './files';
import { getFileExtension } from './getFileExtension';
import { permit } from './permit';
import { choosePhotos } from './photos';
import { fileSize } from './pickedFiles';

export { FilePickerErrors };

export const MAX_UPLOAD_FILE_SIZE_MB = 5;
const BYTES_PER_UNIT = 1024;
const PDF = 'application/pdf';

/**
 * Every letter stays readable; uncompressed, most phones' photos would be too large to send. Those of iPhones come whole,
 * with up to 24 megapixels, and are compressed more.
 */
const PICTURE: ImagePickerOptions = {
  quality: isAndroid ? 0.8 : 0.5,
  // As JPEG: whole pictures would come in the iPhone's own format, which few computers can show.
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
};

/** Papers are cropped on Android alone: iPhones know only squares, and cut a third of a page away. */
const PAPER: ImagePickerOptions = { ...PICTURE, allowsEditing: isAndroid };

/** A file as it was picked. */
export interface PickedFile {
  uri: string;
  name: string;
  /** Its MIME type. */
  type?: string;
}

/** A file whose size nobody knows passes. */
async function refuseBySize(address: string, megabytes = Infinity) {
  const size = await fileSize(address).catch(() => undefined);
  if (size === 0) throw new Error(FilePickerErrors.UNUSABLE);
  if (size && size / BYTES_PER_UNIT / BYTES_PER_UNIT >= megabytes)
    throw new Error(FilePickerErrors.SIZE_ERROR);
}

/** This and the next two pick one file below the limit, or none when the user leaves the picker. */
export async function openCamera(labels: CameraLabels) {
  const [photo] = await picturesOf(await takePicture(PAPER, labels), MAX_UPLOAD_FILE_SIZE_MB);
  return photo;
}

export async function openImageLibrary() {
  await permit(
    getMediaLibraryPermissionsAsync,
    requestMediaLibraryPermissionsAsync,
    FilePickerErrors.MEDIA_LIBRARY,
  );
  const [picture] = await picturesOf(await choosePhotos(PAPER), MAX_UPLOAD_FILE_SIZE_MB);
  return picture;
}

export async function openDocumentPicker() {
  const picked = await chooseFiles({ type: PDF }).catch(() => {
    throw new Error(FilePickerErrors.DOCUMENT_PICKER);
  });
  const [file] = await filesOf(picked, MAX_UPLOAD_FILE_SIZE_MB);
  // Phones offer nothing but PDFs then, though iPhones know only those by their type whose names end so.
  return file && { ...file, type: isDrawnByBrowser ? file.type : PDF };
}

/** This and the next two take files whole, however large. */
export const takeWholePhoto = async (labels: CameraLabels) => picturesOf(await takePicture(PICTURE, labels));

export const choosePictures = async (multiple: boolean) =>
  picturesOf(await choosePhotos({ ...PICTURE, allowsMultipleSelection: multiple, orderedSelection: true }));

export const chooseDocuments = async (types: string[], multiple: boolean) =>
  filesOf(await chooseFiles({ type: types, multiple }));

async function filesOf({ assets }: Picked, megabytes?: number): Promise<PickedFile[]> {
  const files = assets ?? [];
  await Promise.all(files.map(({ uri }) => refuseBySize(uri, megabytes)));
  return files.map(({ uri, fileName, name, mimeType }) => ({
    uri,
    name: fileName ?? name ?? uri.slice(uri.lastIndexOf('/') + 1),
    type: mimeType,
  }));
}

/** On Android the picker writes every picture anew, as PNG or JPEG, and reports the name and type that it had before. */
async function picturesOf(picked: Picked, megabytes?: number) {
  const files = await filesOf(picked, megabytes);
  return isDrawnByAndroid ? files.map(asWritten) : files;
}

function asWritten({ uri, name }: PickedFile): PickedFile {
  const isPng = getFileExtension(uri) === 'png';
  return {
    uri,
    name: name.replace(/(\.\w+)?$/, isPng ? '.png' : '.jpg'),
    type: isPng ? 'image/png' : 'image/jpeg',
  };
}

interface Picked {
  assets: { uri: string; fileName?: string | null; name?: string; mimeType?: string }[] | null;
}
