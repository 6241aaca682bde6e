import { useNavigation } from '@react-navigation/native';
import { GALLERY, IMAGE_LIST } from '../../../Constants/RouteNames';
import type { GalleryImage } from '../../../Helpers/pictures';
import { openAnother } from '../../../Navigation/navigateUsingHook';

/** Shows the inspector's pictures: a single one in the gallery, more in a list. */
export function useOpenPictures() {
  const navigation = useNavigation();
  return (images: GalleryImage[]) =>
    openAnother(navigation, images.length > 1 ? IMAGE_LIST : GALLERY, { images, index: 0 });
}
