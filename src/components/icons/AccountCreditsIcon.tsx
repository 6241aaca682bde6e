// Made by scripts/makePictures.mjs from assets/sources/drawings/AccountCreditsIcon.svg.
import { Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';

/**
 * A cylinder of three layers, its curves at 5.5, 9.2 and 12.9. The second path has no fill of its
 * own and takes "none" from Canvas, so only the lid is coloured.
 */
export function AccountCreditsIcon(props: DrawingProps) {
  return (
    <Canvas width={22} height={22} viewBox="0 0 22 22" {...props}>
      <Path fill="#FCA5A5" stroke="#DC2626" strokeWidth={1.5} d="M3 5.5c0-4.5 16-4.5 16 0s-16 4.5-16 0Z" />
      <Path
        stroke="#DC2626"
        strokeWidth={1.5}
        strokeLinejoin="round"
        d="M3 5.5v11c0 4.5 16 4.5 16 0v-11M3 9.2c0 4.5 16 4.5 16 0M3 12.9c0 4.5 16 4.5 16 0"
      />
    </Canvas>
  );
}
