/*
 * Chooses what fills the picture area: the carousel if there is at least one address, else the
 * logo on a plain ground. A tap on a picture opens the full list of images on another screen and
 * reports that as an analytics event.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { QJA_FULL_GALLERY } from '../../Analytics/events';
import { triggerDetailEvent } from '../../Analytics/triggerDetailEvent';
import { IMAGE_LIST } from '../../Constants/RouteNames';
import { getImagesForDetailCarousal, getImagesForGallery } from '../../Helpers/pictures';
import { openAnother } from '../../Navigation/navigateUsingHook';
import type { Auction } from '../../Records/Auction';
import { useAuctionUser } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { getMainLogo } from '../../Theme/getMainLogo';
import { Icon } from '../../Widgets/Icon';
import { ImageCarousal } from './ImageCarousal';

interface DetailPageImageCarousalProps {
  auction: Auction | undefined;
  /** The picture that the opener has shown; it stands in while the auction has none. */
  imageUrl: string | undefined;
  isPreferred: boolean | undefined;
}

export function DetailPageImageCarousal({ auction, imageUrl, isPreferred }: DetailPageImageCarousalProps) {
  const navigation = useNavigation();
  const user = useAuctionUser();
  const pictures = auction?.inventory?.pictures;
  // Both arguments may be undefined at first. The opener's picture is passed along so that there
  // can be something to show before the auction has loaded.
  const addresses = getImagesForDetailCarousal(pictures, imageUrl);

  const openList = (index: number) => {
    const images = getImagesForGallery(pictures);
    // While only the opener's picture stands in, there is no auction to hand over, and the tap
    // does nothing.
    if (!auction || !images.length) return;
    // The auction is copied, not changed, and the copy takes `isPreferred` from the props, even
    // when that is undefined.
    openAnother(navigation, IMAGE_LIST, { images, index, auction: { ...auction, isPreferred } });
    triggerDetailEvent(user, auction, QJA_FULL_GALLERY);
  };

  return addresses.length ? (
    <ImageCarousal images={addresses} onItemPress={openList} />
  ) : (
    <View style={styles.empty}>
      <Icon img={getMainLogo()} size={300} tintColor={Colors.black} />
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lightdarkGrey },
});
