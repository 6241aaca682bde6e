import { File } from 'expo-file-system';

/** A file on the device as a form's field. The phone's `fetch` sends what has `bytes`; a bare address it refuses. */
export async function formFile(address: string, name: string, type?: string) {
  return { name, type, bytes: () => new File(address).bytes() } as unknown as Blob;
}
