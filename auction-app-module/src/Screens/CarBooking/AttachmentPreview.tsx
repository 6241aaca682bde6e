import { StyleSheet, View } from 'react-native';
import { IC_CROSS, IC_NO_THUMBNAIL_PLACEHOLDER } from '../../Assets/Images';
import { Colors } from '../../Theme/Colors';
import { useTexts } from '../../Translations/useTexts';
import type { UploadFile } from '../../Uploads/UploadFile';
import { ClickableIcon } from '../../Widgets/ClickableIcon';
import { Loader } from '../../Widgets/Loader';
import { RemotePicture } from '../../Widgets/RemotePicture';
import { shared } from './styles';

interface AttachmentPreviewProps {
  file: UploadFile;
  onRemove: () => void;
  testID: string;
}

/** A picked picture: a spinner while it is on its way, then the picture with a cross. */
export function AttachmentPreview({ file, onRemove, testID }: AttachmentPreviewProps) {
  const t = useTexts();
  if (file.isUploading) {
    return (
      <View testID={`${testID}-uploading`} style={[shared.card, shared.attachment, styles.dimmed]}>
        <Loader loading color={Colors.white} />
      </View>
    );
  }
  return (
    <View testID={`${testID}-stored`} style={[shared.card, shared.attachment, styles.stored]}>
      {/* No copy of an identity card is left in the cache of pictures. */}
      <RemotePicture
        url={file.uri}
        accessibilityLabel={file.name}
        cachePolicy="none"
        placeholder={IC_NO_THUMBNAIL_PLACEHOLDER}
      />
      <View style={styles.cross}>
        <ClickableIcon
          testID={`${testID}-remove`}
          img={IC_CROSS}
          size={12}
          tintColor={Colors.white}
          label={t('BookCar.remove_photo')}
          onPress={onRemove}
        />
      </View>
    </View>
  );
}

const SHADE = 'rgba(0,0,0,0.6)';

const styles = StyleSheet.create({
  dimmed: { backgroundColor: SHADE },
  stored: { borderColor: Colors.primary, overflow: 'hidden' },
  cross: { position: 'absolute', top: 0, right: 0, borderBottomLeftRadius: 8, backgroundColor: SHADE },
});
