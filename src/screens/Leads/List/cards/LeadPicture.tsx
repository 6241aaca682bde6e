import { View, type ViewStyle } from 'react-native';
import { IMAGES, URL_IMAGE_WIDTH } from '#/core/images';
import { changeQueryParam } from '#/core/utilities';
import { ImageWithLoader } from '#/features/listings/cards';
import { styles } from './cardStyles';

interface LeadPictureProps {
  url?: string;
  isLarge: boolean;
  /** Its box on phones. */
  style: ViewStyle;
}

export function LeadPicture({ url, isLarge, style }: LeadPictureProps) {
  const width = isLarge ? URL_IMAGE_WIDTH.WEB : URL_IMAGE_WIDTH.APP;
  const source =
    url && url !== 'Not Found'
      ? changeQueryParam(url.replace(';p=main', ''), 'imwidth', width)
      : IMAGES.NO_CAR;
  return (
    <View style={isLarge ? styles.widePicture : style}>
      <ImageWithLoader source={source} fallbackSource={IMAGES.NO_CAR} />
    </View>
  );
}
