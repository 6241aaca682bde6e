import {
  chooseDocuments,
  choosePictures,
  FilePickerErrors,
  takeWholePhoto,
} from '@sellvane/platform/pickers';
import { isLate, unlessLate } from '@sellvane/platform/requests/lateAnswers';
import {
  AVATAR,
  CAMERA,
  DOCUMENTS_ATTACHMENT_TYPE,
  EMIRATE_IDS,
  FILES,
  GALLERY,
  PAYMENT_PROOF,
  SINGLE_PAYMENT_PROOF,
} from '../Constants/Constants';
import { showToastMessage } from '../Helpers/showToastMessage';
import { getUUID } from '../Helpers/texts';
import { getCurrentSession } from '../Session/currentSession';
import { translate } from '../Translations/translate';
import { getS3PresignedUrl, resize, uploadImageOnS3 } from './ImageUploadHelper';
import { asFailed, asStored, type UploadFile } from './UploadFile';

const OFFICE = 'application/vnd.openxmlformats-officedocument';
const DOCUMENT_TYPES = [
  'image/*',
  'application/pdf',
  'application/msword',
  `${OFFICE}.wordprocessingml.document`,
  'application/vnd.ms-excel',
  `${OFFICE}.spreadsheetml.sheet`,
  `${OFFICE}.presentationml.presentation`,
  'text/csv',
];

const PICKERS = {
  [CAMERA]: () => {
    return takeWholePhoto({ takePhoto: translate('BookCar.takePhoto'), cancel: translate('Common.cancel') });
  },
  [GALLERY]: choosePictures,
  [FILES]: (multiple: boolean) => chooseDocuments(DOCUMENT_TYPES, multiple),
};

/** Nobody asks why a picker did not open; a file that was chosen must not vanish without a word. */
function tellOfFile(failure: unknown) {
  if (failure instanceof Error && failure.message === FilePickerErrors.UNUSABLE) {
    showToastMessage(undefined, translate('BookCar.unusableFile'));
  }
  return [];
}

/** The picked files in their order. Nothing when the picker is left, cannot open, or outlasts the session. */
export async function pickFile(source: keyof typeof PICKERS, multiple = false) {
  const files = await unlessLate(() => PICKERS[source](multiple), getCurrentSession).catch(tellOfFile);
  if (files.length === 0) return undefined;
  return files.map((file): UploadFile => ({
    ...file,
    key: getUUID(),
    isUploading: true,
    uploaded: false,
    error: false,
  }));
}

const KINDS = {
  [AVATAR]: { attachmentType: 'avatars', key: 'picture', attempts: 1 },
  [EMIRATE_IDS]: { attachmentType: DOCUMENTS_ATTACHMENT_TYPE, key: 'documents', attempts: 2 },
  [PAYMENT_PROOF]: { attachmentType: DOCUMENTS_ATTACHMENT_TYPE, key: SINGLE_PAYMENT_PROOF, attempts: 1 },
};

type Kind = keyof typeof KINDS;

/** Sends a file to the storage and gives its attachment id. Only an avatar is scaled down: papers must stay readable. */
export async function storeFile(file: UploadFile, kind: Kind, labelId?: number) {
  const { attachmentType, key, attempts } = KINDS[kind];
  const sent = (kind === AVATAR && (await unlessLate(() => resize(file), getCurrentSession))) || file;
  const target = await getS3PresignedUrl(attachmentType, key, sent.name, labelId);
  for (let attempt = 1; ; attempt++) {
    try {
      await uploadImageOnS3(sent, target);
      return target.id;
    } catch (failure) {
      if (attempt === attempts || isLate(failure)) throw failure;
    }
  }
}

interface Attaching {
  /** Gives the stored file to the record that it belongs to. When this fails, the file has failed. */
  attach?: (stored: { file_id: number }) => unknown;
  onFailure?: (failure: unknown) => void;
}

/** Stores and attaches the files that are not stored yet, all at once. `onChange` gets the list as each one ends. */
export async function attachFileToModel(
  files: UploadFile[],
  onChange: (files: UploadFile[]) => void,
  kind: Kind,
  { attach, onFailure }: Attaching = {},
) {
  let current = files;
  const send = async (file: UploadFile) => {
    try {
      const id = await storeFile(file, kind);
      await attach?.({ file_id: id });
      return asStored(file, id);
    } catch (failure) {
      if (!isLate(failure)) onFailure?.(failure);
      return asFailed(file);
    }
  };
  await Promise.all(
    files
      .filter(({ uploaded }) => !uploaded)
      .map(async file => {
        const ended = await send(file);
        current = current.map(each => (each.key === file.key ? ended : each));
        onChange(current);
      }),
  );
}
