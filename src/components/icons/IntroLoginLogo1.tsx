// Made by scripts/makePictures.mjs from assets/sources/drawings/IntroLoginLogo1.svg.
import { Ellipse, G } from 'react-native-svg';
import { Phone } from './pieces/Phone';
import { Post } from './pieces/Post';
import { PostCut } from './pieces/PostCut';
import { Suv } from './pieces/Suv';
import { Canvas } from './Canvas';

export function IntroLoginLogo1() {
  return (
    <Canvas width={221} height={200}>
      <Ellipse cx={110.5} cy={184} rx={105} ry={13} fill="#F7FBFF" />
      <G transform="translate(4 116) scale(0.72)">
        <Suv paint="#D4DBDE" light="#F1F5F9" shade="#B5C5CC" />
      </G>
      <G transform="translate(217 116) scale(-0.72 0.72)">
        <Suv paint="#8FA8B4" light="#B5C5CC" shade="#60757E" tail="#FF7D26" />
      </G>
      <G transform="translate(64 8) scale(1.1)">
        <Phone />
        <G transform="translate(9 16)">
          <Post />
        </G>
        <G transform="translate(9 42)">
          <Post />
        </G>
        <G transform="translate(9 119)">
          <Post />
        </G>
        <G transform="translate(9 145)">
          <PostCut />
        </G>
        <G transform="translate(-8 72) scale(1.52)">
          <Post edge="#D8E3E8" />
        </G>
      </G>
    </Canvas>
  );
}
