import { useNavigation } from '@react-navigation/native';
import { FlashList } from '@sellvane/platform/lists/FlashList';
import { GALLERY, type IMAGE_LIST } from '../../Constants/RouteNames';
import { openAnother } from '../../Navigation/navigateUsingHook';
import { useParams } from '../../Navigation/params';
import { useColumn } from '../../Widgets/column';
import { BID_BAR_HEIGHT, PicturesFrame } from './PicturesFrame';
import { ProgressiveImage } from './ProgressiveImage';

/** All pictures under one another; a tap opens one in the gallery. */
export function ImageList() {
  const navigation = useNavigation();
  const { reach, column } = useColumn();
  const { images = [], index, auction } = useParams<typeof IMAGE_LIST>();
  return (
    <PicturesFrame testID="auction-picture-list" area="ImageListing" auction={auction}>
      <FlashList
        data={images}
        initialScrollIndex={index}
        showsVerticalScrollIndicator={false}
        style={reach}
        contentContainerStyle={[column, { paddingBottom: auction ? BID_BAR_HEIGHT : 0 }]}
        renderItem={({ item, index: row }) => (
          <ProgressiveImage
            imageSource={item.url}
            number={row + 1}
            onImagePress={() => openAnother(navigation, GALLERY, { images, index: row, auction })}
          />
        )}
      />
    </PicturesFrame>
  );
}
