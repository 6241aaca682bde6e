import { Directory, File, Paths } from 'expo-file-system';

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
