// Made by scripts/makePictures.mjs from assets/sources/pieces/post-cut.svg.
import { G, Path, Rect } from 'react-native-svg';

/**
 * Draws the upper 13.5 units of a post, cut straight. Its parts repeat the positions in Post, so a
 * change there belongs here too.
 */
export function PostCut() {
  return (
    <G fill="none">
      <Path fill="#FFFFFF" d="M3 0H63A3 3 0 0 1 66 3V13.5H0V3A3 3 0 0 1 3 0Z" />
      <Path fill="#CEDEE7" d="M5.5 3.5H15.5A2 2 0 0 1 17.5 5.5V13.5H3.5V5.5A2 2 0 0 1 5.5 3.5Z" />
      <Rect x={22} y={4.5} width={30} height={3.5} rx={1.75} fill="#C3D3DB" />
      <Rect x={22} y={10.5} width={38} height={2.5} rx={1.25} fill="#F6F6F6" />
    </G>
  );
}
