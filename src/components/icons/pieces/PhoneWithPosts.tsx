// Made by scripts/makePictures.mjs from assets/sources/pieces/phone-with-posts.svg.
import { G } from 'react-native-svg';
import { Phone } from './Phone';
import { Post } from './Post';
import { PostCut } from './PostCut';

/**
 * Fills the phone with posts and lays an enlarged one across it, last so that it is on top. At
 * 1.52 it spans about -8 to 92, wider than the phone's 84.
 */
export function PhoneWithPosts() {
  return (
    <G fill="none">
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
  );
}
