/*
 * Offers picture sources in a bottom sheet and carries the choice through to the picked files. A
 * chosen row goes to `follow`, which leads to `pickFile`; while `isAside` holds, the sheet is
 * hidden and a loader stands in its place. The owner holds `open` and learns of the end through
 * `onClose`, then `onPicked` or `onDelete`.
 */
import { usePickFromSheet } from '@sellvane/platform/pickers/usePickFromSheet';
import { StyleSheet } from 'react-native';
import { IC_DELETE, IC_NEW_CAMERA, IC_NEW_GALLERY } from '../Assets/Images';
import { CAMERA, DELETE_FILE, GALLERY, UPLOAD_PICTURE_BOTTOM_SHEET } from '../Constants/Constants';
import { CustomBottomSheet } from '../Sheets/CustomBottomSheet';
import { translate } from '../Translations/translate';
import { Loader } from '../Widgets/Loader';
import { pickFile } from './FileUploadHelper';
import type { UploadFile } from './UploadFile';

const SOURCES = {
  [CAMERA]: { heading: 'BookCar.camera', image: IC_NEW_CAMERA },
  [GALLERY]: { heading: 'BookCar.gallery', image: IC_NEW_GALLERY },
  [DELETE_FILE]: { heading: 'BookCar.remove_photo', image: IC_DELETE },
} as const;

type Source = keyof typeof SOURCES;

interface PictureSourceSheetProps {
  open: boolean;
  onClose: () => void;
  /** In the order in which they are offered. */
  sources: Source[];
  /** In place of the usual ones. */
  headings?: Partial<Record<Source, string>>;
  /**
   * Reaches the gallery only: the camera's picker takes no such argument.
   */
  multiple?: boolean;
  /** Not told of a pick that was cancelled. */
  onPicked: (files: UploadFile[]) => void;
  /**
   * Called after `onClose`. Without it the delete row merely closes the sheet.
   */
  onDelete?: () => void;
}

/** Asks where a picture is to come from, and opens that picker. */
export function PictureSourceSheet({
  open,
  onClose,
  sources,
  headings,
  multiple,
  onPicked,
  onDelete,
}: PictureSourceSheetProps) {
  const [follow, isAside] = usePickFromSheet(async (source: Source) => {
    // Deleting opens no picker, and `pickFile` has no entry for it, so this case must leave first.
    if (source === DELETE_FILE) {
      onClose();
      return onDelete?.();
    }
    const files = await pickFile(source, multiple);
    // `onClose` is not called here, so `open` stays as it was and another source can be chosen.
    if (!files) return;
    onClose();
    onPicked(files);
  });
  // A row's `id` is its index in `sources`, and that index leads back from the row to the source.
  return (
    <>
      {isAside && <Loader loading style={styles.loader} />}
      <CustomBottomSheet
        type={UPLOAD_PICTURE_BOTTOM_SHEET}
        open={open && !isAside}
        onClose={onClose}
        bottomSheetListing={sources.map((slug, id) => ({
          id,
          slug,
          heading: headings?.[slug] ?? translate(SOURCES[slug].heading),
          image: SOURCES[slug].image,
        }))}
        onValueSelected={({ id }) => void follow(sources[id]!)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  loader: { ...StyleSheet.absoluteFill, margin: 0, backgroundColor: 'rgba(255, 255, 255, 0.8)' },
});
