import { Image, type ImageProps } from '#/components/kit';

interface ImageWithLoaderProps {
  source: ImageProps['source'];
  fallbackSource: ImageProps['source'];
}

/** Fills its box with a picture. What lies beneath shows until the picture has come, and for good when it does not. */
export function ImageWithLoader({ source, fallbackSource }: ImageWithLoaderProps) {
  return (
    <>
      <Image source={fallbackSource} alt="" size="full" position="absolute" />
      {source === fallbackSource ? null : (
        <Image
          source={source}
          alt=""
          size="full"
          position="absolute"
          // A row that is used again must not show its former car meanwhile.
          recyclingKey={typeof source === 'string' ? source : undefined}
        />
      )}
    </>
  );
}
