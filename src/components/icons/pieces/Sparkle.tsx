// Made by scripts/makePictures.mjs from assets/sources/pieces/sparkle.svg.
import { G, Path } from 'react-native-svg';

/**
 * Draws a four-pointed star in a 12-unit square, its sides curving in towards the centre at 6, 6.
 */
export function Sparkle({ color = '#F5AAAA' }: { color?: string }) {
  return (
    <G fill="none">
      <Path
        fill={color}
        d="M6 0C6.7 3.8 8.2 5.3 12 6 8.2 6.7 6.7 8.2 6 12 5.3 8.2 3.8 6.7 0 6 3.8 5.3 5.3 3.8 6 0Z"
      />
    </G>
  );
}
