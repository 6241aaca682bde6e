// Made by scripts/makePictures.mjs from assets/sources/drawings/IntroLoginLogo1.svg.
import { Ellipse, G } from 'react-native-svg';
import { Canvas } from './Canvas';
import { PhoneWithPosts } from './pieces/PhoneWithPosts';
import { TwoCars } from './pieces/TwoCars';

/**
 * The cars use the canvas's own coordinates and stand behind the phone, which is enlarged by 1.1
 * and moved to 64 8. Size is fixed at 221 by 200.
 */
export function IntroLoginLogo1() {
  return (
    <Canvas width={221} height={200}>
      <Ellipse cx={110.5} cy={184} rx={105} ry={13} fill="#F7FBFF" />
      <TwoCars />
      <G transform="translate(64 8) scale(1.1)">
        <PhoneWithPosts />
      </G>
    </Canvas>
  );
}
