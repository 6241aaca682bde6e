import { File } from 'expo-file-system';

/**
 * A file as a form's field, by its address on the device or by its content. The phone's `fetch` sends what has `bytes`;
 * a bare address it refuses.
 */
export async function formFile(file: string | Uint8Array<ArrayBuffer>, name: string, type?: string) {
  const bytes = async () => (typeof file === 'string' ? new File(file).bytes() : file);
  return { name, type, bytes } as unknown as Blob;
}
