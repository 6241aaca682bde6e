import {
  openCamera,
  openDocumentPicker,
  openImageLibrary,
  type PickedFile,
} from '@sellvane/platform/pickers';
import { usePickFromSheet } from '@sellvane/platform/pickers/usePickFromSheet';
import { Bottomsheet } from '#/components/Bottomsheet';
import { Text } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { translate } from '#/core/texts';

interface ImagePickerProps {
  open: boolean;
  onClose: () => void;
  takePhotoTitle: string;
  uploadImageTitle: string;
  uploadDocumentTitle: string;
  /** The owner closes the sheet. */
  onSuccess: (file: PickedFile) => void;
  /** One of `FilePickerErrors`, or what else went wrong. */
  onError: (message: string) => void;
}

/** Three ways to bring a document: the camera, the photo library, a PDF file. */
export function ImagePicker({
  open,
  onClose,
  takePhotoTitle,
  uploadImageTitle,
  uploadDocumentTitle,
  onSuccess,
  onError,
}: ImagePickerProps) {
  const [pick, isAside] = usePickFromSheet(async (from: () => Promise<PickedFile | undefined>) => {
    try {
      const file = await from();
      if (file) onSuccess(file);
    } catch (error) {
      onError(error instanceof Error ? error.message : String(error));
    }
  });

  const cameraLabels = {
    takePhoto: translate('document_upload_screen.take_photo'),
    cancel: translate('common.cancel'),
  };
  const rows = [
    {
      title: takePhotoTitle,
      testID: 'image-picker-camera',
      onPress: () => pick(() => openCamera(cameraLabels)),
    },
    { title: uploadImageTitle, testID: 'image-picker-library', onPress: () => pick(openImageLibrary) },
    { title: uploadDocumentTitle, testID: 'image-picker-document', onPress: () => pick(openDocumentPicker) },
    { title: translate('common.cancel'), testID: 'image-picker-cancel', onPress: onClose },
  ];

  return (
    <>
      {isAside ? <Loader bg="rgba(255, 255, 255, 0.8)" /> : null}
      <Bottomsheet
        open={open && !isAside}
        onClose={onClose}
        title={uploadDocumentTitle}
        showHeader={false}
        contentProps={{ bg: '$black' }}
      >
        {rows.map(({ title, testID, onPress }) => (
          <PressableWithEffect
            key={testID}
            testID={testID}
            p="$4"
            pressedBgColor="$grey900"
            onPress={() => void onPress()}
          >
            <Text fontFamily="$heading" color="$singletons50" textAlign="center">
              {title}
            </Text>
          </PressableWithEffect>
        ))}
      </Bottomsheet>
    </>
  );
}
