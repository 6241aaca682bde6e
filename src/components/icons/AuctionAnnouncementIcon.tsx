// Made by scripts/makePictures.mjs from assets/sources/drawings/AuctionAnnouncementIcon.svg.
import { Ellipse } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';

export function AuctionAnnouncementIcon(props: DrawingProps) {
  return (
    <Canvas width={128} height={128} {...props}>
      <Ellipse cx={64} cy={124} rx={64} ry={4} fill="#F7FBFF" />
    </Canvas>
  );
}
