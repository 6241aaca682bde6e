import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { FilePickerErrors, MAX_UPLOAD_FILE_SIZE_MB } from '@sellvane/platform/pickers';
import { useParams } from '#/core/routes';
import { setShowDialog, updateDialogState } from '#/core/state/dialogState';
import { useAppDispatch } from '#/core/state/hooks';
import { useFormatMessage } from '#/core/texts';

const REFUSALS: readonly string[] = [FilePickerErrors.CAMERA, FilePickerErrors.MEDIA_LIBRARY];

/** The sheet that offers the camera, the photos and the files, and what follows when one of them fails. */
export function usePicker() {
  const dispatch = useAppDispatch();
  const formatMessage = useFormatMessage();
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
    const isTooLarge = failure === FilePickerErrors.SIZE_ERROR;
    dispatch(
      updateDialogState({
        showDialog: true,
        dialogLoading: false,
        dialogTitle: formatMessage(
          isTooLarge ? 'document_upload_screen.file_size_exceeds_limit.title' : 'oops',
        ),
        dialogMsg: isTooLarge
          ? formatMessage('document_upload_screen.file_size_exceeds_limit.description', {
              limit: MAX_UPLOAD_FILE_SIZE_MB,
            })
          : failure,
        dialogActions: [
          {
            label: formatMessage('try_again'),
            testID: 'dialog-close-btn',
            buttonType: 'solid',
            callback: () => {
              dispatch(setShowDialog(false));
              setOpen(true);
            },
          },
        ],
      }),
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
