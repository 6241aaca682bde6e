// Made by scripts/makePictures.mjs from assets/sources/pieces/booked-day.svg.
import { Circle, G, Path, Rect } from 'react-native-svg';

/**
 * Draws a red 27-unit tile with a white disc and a tick, from its top left corner, so callers
 * place it with a translate.
 */
export function BookedDay() {
  return (
    <G fill="none">
      <Rect width={27} height={27} rx={5} fill="#E52B2B" />
      <Circle cx={13.5} cy={13.5} r={8} fill="#FFFFFF" />
      <Path
        stroke="#E52B2B"
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M10 13.7 12.5 16.2 17 11.2"
      />
    </G>
  );
}
