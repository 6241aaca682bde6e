import { Image } from '#/components/kit';

export interface ImageWithLoaderProps {
  /** An address, or one of the app's own pictures. */
  source: string | number;
  fallbackSource: number;
}

/** Fills its box with a picture. What lies beneath shows until the picture has come, and for good when it does not. */
export function ImageWithLoader({ source, fallbackSource }: ImageWithLoaderProps) {
  return (
    <>
      <Image source={fallbackSource} size="full" position="absolute" />
      {typeof source === 'string' ? (
        // A row that is used again must not show its former car meanwhile.
        <Image source={source} recyclingKey={source} size="full" position="absolute" />
      ) : null}
    </>
  );
}
