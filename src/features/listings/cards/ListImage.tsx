import { IMAGES, URL_IMAGE_WIDTH } from '#/core/images';
import { changeQueryParam } from '#/core/utilities';
import { useIsLargeLayout } from '#/core/windowSize';
import { ImageWithLoader } from './ImageWithLoader';

/** The first picture of an ad, in the size that the layout shows. */
export function ListImage({ thumbnail }: { thumbnail?: string }) {
  const width = useIsLargeLayout() ? URL_IMAGE_WIDTH.WEB : URL_IMAGE_WIDTH.APP;
  return (
    <ImageWithLoader
      source={thumbnail ? `${changeQueryParam(thumbnail, 'imwidth', width)}&impolicy=legacy` : IMAGES.NO_CAR}
      fallbackSource={IMAGES.NO_CAR}
    />
  );
}
