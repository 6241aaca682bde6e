import { Image } from 'react-native-svg';
import { Canvas, canvasLength, type DrawingProps } from './Canvas';

export interface PlacedPictureProps extends DrawingProps {
  picture: number;
  /** In pixels of the picture. */
  pictureWidth: number | string;
  pictureHeight: number | string;
  /** What a pixel of the picture measures on the canvas. */
  scale: number;
  left: number;
  top: number;
}

/** A drawing that is one picture: a smaller canvas cuts it and never makes it smaller. */
export function PlacedPicture({
  picture,
  pictureWidth,
  pictureHeight,
  scale,
  left,
  top,
  ...props
}: PlacedPictureProps) {
  return (
    <Canvas {...props}>
      <Image
        href={picture}
        x={left}
        y={top}
        width={Number(canvasLength(pictureWidth)) * scale}
        height={Number(canvasLength(pictureHeight)) * scale}
        preserveAspectRatio="none"
      />
    </Canvas>
  );
}
