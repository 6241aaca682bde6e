// Made by scripts/makePictures.mjs from assets/sources/drawings/NoBookingSlotsIcon.svg.
import { Circle, ClipPath, G, Path, Rect } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';
import { BookedDay } from './pieces/BookedDay';
import { Phone } from './pieces/Phone';
import { Post } from './pieces/Post';
import { useDrawingId } from './useDrawingId';

/**
 * Draws a phone full of posts inside a round window, with a calendar sheet of six ticked days in
 * front. The scaled phone would end at about 24 + 164 × 1.36 = 247, far below the canvas, so the
 * circle cuts it off at 170. The calendar comes after the clipped group, which keeps it whole and
 * on top.
 */
export function NoBookingSlotsIcon(props: DrawingProps) {
  // Prefixes the clip's id; the definition and the url that points to it must use the same one.
  const id = useDrawingId();
  // The days step 34.5 across and 36 down, which leaves 11 units free at both sides of the sheet.
  return (
    <Canvas width={204} height={187} viewBox="0 0 204 187" {...props}>
      <ClipPath id={`${id}round`}>
        <Circle cx={92} cy={86} r={84} />
      </ClipPath>
      <G clipPath={`url(#${id}round)`}>
        <Path fill="#FEF4F4" d="M0 0H184V180H0Z" />
        <G transform="translate(35 24) scale(1.36)">
          <Phone frame="#334155" />
          <G transform="translate(9 18)">
            <Post />
          </G>
          <G transform="translate(9 44)">
            <Post />
          </G>
          <G transform="translate(9 70)">
            <Post />
          </G>
          <G transform="translate(9 96)">
            <Post />
          </G>
        </G>
      </G>
      <Rect x={83.5} y={72} width={118} height={112} rx={11} fill="#1E293B" fillOpacity={0.14} />
      <Rect x={80} y={68} width={118} height={112} rx={11} fill="#FFFFFF" />
      <Path fill="#E52B2B" d="M80 79A11 11 0 0 1 91 68H187A11 11 0 0 1 198 79V96H80Z" />
      <Rect x={101} y={60} width={7} height={18} rx={3.5} fill="#334155" />
      <Rect x={170} y={60} width={7} height={18} rx={3.5} fill="#334155" />
      <Rect x={120} y={80} width={38} height={5} rx={2.5} fill="#F5AAAA" />
      <G transform="translate(91 106)">
        <BookedDay />
      </G>
      <G transform="translate(125.5 106)">
        <BookedDay />
      </G>
      <G transform="translate(160 106)">
        <BookedDay />
      </G>
      <G transform="translate(91 142)">
        <BookedDay />
      </G>
      <G transform="translate(125.5 142)">
        <BookedDay />
      </G>
      <G transform="translate(160 142)">
        <BookedDay />
      </G>
    </Canvas>
  );
}
