import type { DrawingProps } from './Canvas';
import { PlacedPicture } from './PlacedPicture';

interface Props extends DrawingProps {
  picture: number;
  imageWidth?: number | string;
  imageHeight?: number | string;
}

/** The pictures that introduce the leads are of one size, which fills the canvas. */
export function LeadsPicture({ picture, imageWidth = 478, imageHeight = 481, ...props }: Props) {
  return (
    <PlacedPicture
      width={128}
      height={128}
      {...props}
      picture={picture}
      pictureWidth={imageWidth}
      pictureHeight={imageHeight}
      scale={0.2688}
      left={0}
      top={-0.384}
    />
  );
}
