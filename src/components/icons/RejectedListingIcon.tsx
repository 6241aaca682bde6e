// Made by scripts/makePictures.mjs from assets/sources/drawings/RejectedListingIcon.svg.
import { Ellipse } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';

export function RejectedListingIcon(props: DrawingProps) {
  return (
    <Canvas width={166} height={123} {...props}>
      <Ellipse cx={83} cy={119} rx={83} ry={4} fill="#F7FBFF" />
    </Canvas>
  );
}
