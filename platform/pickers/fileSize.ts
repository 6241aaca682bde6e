import { File } from 'expo-file-system';

/** The size in bytes, or nothing when the device does not tell. */
export async function fileSize(address: string) {
  return new File(address).info().size;
}
