import { useFocusEffect } from '@react-navigation/native';
import { FilePickerErrors, MAX_UPLOAD_FILE_SIZE_MB } from '@sellvane/platform/pickers';
import { useCallback, useState } from 'react';
import { useParams } from '#/core/routes';
import { useActionDialog } from '#/core/state/dialogState';
import { translate } from '#/core/texts';

const REFUSALS: readonly string[] = [FilePickerErrors.CAMERA, FilePickerErrors.MEDIA_LIBRARY];

/** What is wrong with a file, by the failure. */
const FAULTS: Readonly<Record<string, 'file_size_exceeds_limit' | 'unusable_file' | undefined>> = {
  [FilePickerErrors.SIZE_ERROR]: 'file_size_exceeds_limit',
  [FilePickerErrors.UNUSABLE]: 'unusable_file',
};

/** The sheet that offers the camera, the photos and the files, and what follows when one of them fails. */
export function usePicker() {
  const dialog = useActionDialog();
  // The screens for the other documents are opened with the same.
  const isChange = useParams<'ProvideEmiratesIDFrontScreen'>()?.fromVerifyDocument === true;
  const [isOpen, setOpen] = useState(false);
  /** A permission that was refused. */
  const [refusal, setRefusal] = useState<string>();

  useFocusEffect(
    useCallback(() => {
      if (isChange) setOpen(true);
    }, [isChange]),
  );

  const onError = (failure: string) => {
    if (REFUSALS.includes(failure)) return setRefusal(failure);
    setOpen(false);
    const fault = FAULTS[failure];
    // Other failures have no words for an applicant.
    dialog.show(
      translate(fault ? `document_upload_screen.${fault}.title` : 'oops'),
      fault
        ? translate(`document_upload_screen.${fault}.description`, { limit: MAX_UPLOAD_FILE_SIZE_MB })
        : null,
      [
        {
          label: translate('try_again'),
          testID: 'dialog-close-btn',
          buttonType: 'solid',
          callback: dialog.closeThen(() => setOpen(true)),
        },
      ],
    );
  };

  return {
    isOpen,
    open: () => setOpen(true),
    close: () => setOpen(false),
    refusal,
    retry: () => setRefusal(undefined),
    onError,
  };
}
