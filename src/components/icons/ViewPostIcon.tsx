// Made by scripts/makePictures.mjs from assets/sources/drawings/ViewPostIcon.svg.
import { Ellipse, G } from 'react-native-svg';
import { Phone } from './pieces/Phone';
import { Post } from './pieces/Post';
import { PostCut } from './pieces/PostCut';
import { Sparkle } from './pieces/Sparkle';
import { Suv } from './pieces/Suv';
import { Canvas, type DrawingProps } from './Canvas';

export function ViewPostIcon(props: DrawingProps) {
  return (
    <Canvas width={31} height={28} {...props}>
      <Ellipse cx={15.5} cy={25.8} rx={14.5} ry={2} fill="#FAD5D5" />
      <G transform="translate(0.8 16) scale(0.098)">
        <Suv paint="#D4DBDE" light="#F1F5F9" shade="#B5C5CC" />
      </G>
      <G transform="translate(30.2 16) scale(-0.098 0.098)">
        <Suv paint="#8FA8B4" light="#B5C5CC" shade="#60757E" tail="#FF7D26" />
      </G>
      <G transform="translate(9.2 1.6) scale(.15)">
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
