// Made by scripts/makePictures.mjs from assets/sources/drawings/ViewPostIcon.svg.
import { Ellipse, G } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';
import { PhoneWithPosts } from './pieces/PhoneWithPosts';
import { Sparkle } from './pieces/Sparkle';
import { TwoCars } from './pieces/TwoCars';

/**
 * Composes a small scene from shared pieces: two cars, a phone with posts in front of them, and
 * five sparkles around. The pieces keep their own larger coordinates, so each needs a scale: the
 * phone's 84 by 164 becomes 12.6 by 24.6 at .15. The sparkles differ in scale alone, from about
 * 1.6 to 2.9 units wide.
 */
export function ViewPostIcon(props: DrawingProps) {
  return (
    <Canvas width={31} height={28} {...props}>
      <Ellipse cx={15.5} cy={25.8} rx={14.5} ry={2} fill="#FAD5D5" />
      <G transform="translate(0.26 0.21) scale(0.136)">
        <TwoCars />
      </G>
      <G transform="translate(9.2 1.6) scale(.15)">
        <PhoneWithPosts />
      </G>
      <G transform="translate(3 8) scale(.22)">
        <Sparkle />
      </G>
      <G transform="translate(5.6 4.5) scale(.15)">
        <Sparkle />
      </G>
      <G transform="translate(23.5 3) scale(.24)">
        <Sparkle />
      </G>
      <G transform="translate(27 6.5) scale(.16)">
        <Sparkle />
      </G>
      <G transform="translate(24.5 8.5) scale(.13)">
        <Sparkle />
      </G>
    </Canvas>
  );
}
