/*
 * Draws one picked file as a tile: a loader on a dark ground while file.isUploading is true, and
 * the picture at file.uri after that. It holds no state. The parent hands in the file anew when it
 * changes, and does the removing itself in onRemove.
 */
import { StyleSheet, View } from 'react-native';
import { IC_CROSS, IC_NO_THUMBNAIL_PLACEHOLDER } from '../../Assets/Images';
import { Colors } from '../../Theme/Colors';
import { translate } from '../../Translations/translate';
import type { UploadFile } from '../../Uploads/UploadFile';
import { ClickableIcon } from '../../Widgets/Icon';
import { RemotePicture } from '../../Widgets/ListingImageView';
import { Loader } from '../../Widgets/Loader';
import { shared } from './styles';

interface AttachmentPreviewProps {
  file: UploadFile;
  onRemove: () => void;
  testID: string;
}

/** A picked picture, or a spinner while it is on its way. Both have the cross: an upload may never end. */
export function AttachmentPreview({ file, onRemove, testID }: AttachmentPreviewProps) {
  // The testID of the tile follows the upload, while that of the cross does not: a testID of
  // "front" gives "front-uploading", then "front-stored", and "front-remove" throughout.
  return (
    <View
      testID={`${testID}-${file.isUploading ? 'uploading' : 'stored'}`}
      style={[shared.card, shared.attachment, styles.tile, file.isUploading ? styles.dimmed : styles.stored]}
    >
      {file.isUploading ? (
        <Loader loading color={Colors.white} />
      ) : (
        // No copy of an identity card is left in the cache of pictures.
        <RemotePicture
          url={file.uri}
          accessibilityLabel={file.name}
          cachePolicy="none"
          placeholder={IC_NO_THUMBNAIL_PLACEHOLDER}
        />
      )}
      <View style={styles.cross}>
        <ClickableIcon
          testID={`${testID}-remove`}
          img={IC_CROSS}
          size={12}
          tintColor={Colors.white}
          label={translate('BookCar.remove_photo')}
          onPress={onRemove}
        />
      </View>
    </View>
  );
}

/**
 * Used for the tile that waits and for the corner behind the cross, where it keeps the white cross
 * readable on a light picture.
 */
const SHADE = 'rgba(0,0,0,0.6)';

const styles = StyleSheet.create({
  tile: { overflow: 'hidden' },
  dimmed: { backgroundColor: SHADE },
  stored: { borderColor: Colors.primary },
  cross: { position: 'absolute', top: 0, right: 0, borderBottomLeftRadius: 8, backgroundColor: SHADE },
});
