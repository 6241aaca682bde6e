// Made by scripts/makePictures.mjs from assets/sources/pieces/post.svg.
import { G, Rect } from 'react-native-svg';

/**
 * Draws a card of 66 by 21 with a thumbnail and three bars for text. The default edge is as white
 * as the card, so an outline shows only when a caller passes another color.
 */
export function Post({ edge = '#FFFFFF' }: { edge?: string }) {
  return (
    <G fill="none">
      <Rect width={66} height={21} rx={3} fill="#FFFFFF" stroke={edge} />
      <Rect x={3.5} y={3.5} width={14} height={14} rx={2} fill="#CEDEE7" />
      <Rect x={22} y={4.5} width={30} height={3.5} rx={1.75} fill="#C3D3DB" />
      <Rect x={22} y={10.5} width={38} height={2.5} rx={1.25} fill="#F6F6F6" />
      <Rect x={22} y={14.5} width={24} height={2.5} rx={1.25} fill="#F6F6F6" />
    </G>
  );
}
