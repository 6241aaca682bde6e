import { Image, type ImageProps } from '#/components/kit';
import { Photo } from './Photo';

interface ImageWithLoaderProps {
  /** An address, or one of the app's own pictures. */
  source: string | number;
  fallbackSource: ImageProps['source'];
}

/** Fills its box with a picture. What lies beneath shows until the picture has come, and for good when it does not. */
export function ImageWithLoader({ source, fallbackSource }: ImageWithLoaderProps) {
  return (
    <>
      <Image source={fallbackSource} size="full" position="absolute" />
      {typeof source === 'string' ? <Photo address={source} /> : null}
    </>
  );
}
