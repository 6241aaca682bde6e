import { IC_DELETE, IC_NEW_CAMERA, IC_NEW_GALLERY } from '../Assets/Images';
import { CAMERA, DELETE_FILE, GALLERY, UPLOAD_PICTURE_BOTTOM_SHEET } from '../Constants/Constants';
import { CustomBottomSheet } from '../Sheets/CustomBottomSheet';
import { useTexts } from '../Translations/useTexts';
import { pickFile } from './FileUploadHelper';
import type { UploadFile } from './UploadFile';

/** A phone opens no picker while a sheet is still leaving. */
const SHEET_GONE_MS = 300;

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
  multiple?: boolean;
  /** Not told of a pick that was cancelled. */
  onPicked: (files: UploadFile[]) => void;
  onDelete?: () => void;
}

/** Asks where a picture is to come from, and opens that picker. */
export function PictureSourceSheet({
  sources,
  headings,
  multiple,
  onPicked,
  onDelete,
  ...sheet
}: PictureSourceSheetProps) {
  const t = useTexts();
  const follow = async (source: Source) => {
    if (source === DELETE_FILE) return onDelete?.();
    const files = await pickFile(source, multiple);
    if (files) onPicked(files);
  };
  return (
    <CustomBottomSheet
      type={UPLOAD_PICTURE_BOTTOM_SHEET}
      {...sheet}
      bottomSheetListing={sources.map((slug, id) => ({
        id,
        slug,
        heading: headings?.[slug] ?? t(SOURCES[slug].heading),
        image: SOURCES[slug].image,
      }))}
      onValueSelected={({ id }) => setTimeout(() => void follow(sources[id]!), SHEET_GONE_MS)}
    />
  );
}
