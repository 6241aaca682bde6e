import type { ImagePickerOptions } from 'expo-image-picker';
import { FilePickerErrors } from './errors';
import { chooseFiles } from './files.web';

/** The photos of iPhones. Few browsers know their type, and expo-image-picker refuses what has none. */
const IPHONE_PHOTO = /\.(heic|heif)$/i;

function typeOf(name: string, type = '') {
  if (type.startsWith('image/')) return type;
  const [, ending] = IPHONE_PHOTO.exec(name) ?? [];
  if (!ending) throw new Error(FilePickerErrors.UNUSABLE);
  return `image/${ending.toLowerCase()}`;
}

export async function choosePhotos({ allowsMultipleSelection: multiple }: ImagePickerOptions) {
  const { canceled, assets } = await chooseFiles({ type: ['image/*', '.heic', '.heif'], multiple });
  return {
    canceled,
    assets: assets.map(({ uri, name, mimeType }) => ({ uri, name, mimeType: typeOf(name, mimeType) })),
  };
}
