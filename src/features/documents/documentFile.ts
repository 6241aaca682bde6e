import { getFileExtension } from '@sellvane/platform/pickers/getFileExtension';
import { type DocumentCode, IMAGE_MIME_TYPES } from '#/core/vocabulary';

/** The name and type under which a picked file is sent. */
export function documentFile(document: DocumentCode, address: string) {
  const extension = getFileExtension(address).toLowerCase();
  return { name: `${document}.${extension}`, type: IMAGE_MIME_TYPES[extension] };
}
