// Made by scripts/makePictures.mjs from assets/sources/drawings/SellvaneIcon.svg.
import { G } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';
import { Wordmark } from './pieces/Wordmark';

/**
 * Fits the wordmark by a transform instead of a viewBox: 973.2 × .0534 is about 52, the full
 * width, with 2 units free above and below.
 */
export function SellvaneIcon(props: DrawingProps) {
  return (
    <Canvas width={52} height={16} {...props}>
      <G transform="translate(0 2) scale(.0534)">
        <Wordmark ink="#17191C" />
      </G>
    </Canvas>
  );
}
