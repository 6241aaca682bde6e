import { Directory, File, Paths } from 'expo-file-system';
import { stayAwake } from '../stayAwake';

/** The size in bytes, or nothing when the device does not tell. */
export async function fileSize(address: string) {
  return new File(address).info().size;
}

/** Sends the bytes of a picked file as the body of a PUT, without any session, and gives the answer's status. */
export async function putFile(url: string, address: string, type: string) {
  stayAwake(address, true);
  try {
    const { status } = await new File(address).upload(url, {
      httpMethod: 'PUT',
      headers: { 'Content-Type': type },
      // In the background iOS would wait for a network for days, with the spinner on.
      sessionType: 'foreground',
    });
    return status;
  } finally {
    stayAwake(address, false);
  }
}

/** The pickers work on copies, each kind in a folder of its own. They are identity papers, and nobody else deletes them. */
const FOLDERS = ['ImagePicker', 'DocumentPicker', 'ImageManipulator'];

const remove = (entry: File | Directory) => {
  if (entry.exists) entry.delete();
};

/** Deletes the copy of a picked file that nobody shows or sends any more. */
export const deletePick = async (address: string) => remove(new File(address));

/** At a start: what an earlier run has left. */
export const deleteOldPicks = async () =>
  FOLDERS.forEach(folder => remove(new Directory(Paths.cache, folder)));
