// Made by scripts/makePictures.mjs from assets/sources/drawings/ExportDone.svg.
import { Circle, Path, Rect } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';

/**
 * A closed envelope with a tick on a red disc. The canvas is wider than the envelope's 135.39
 * because the disc reaches out to 137.989 + 22.494, about 160.48.
 */
export function ExportDone(props: DrawingProps) {
  // Fold and flap are each drawn twice, first dark and then lighter and slightly smaller, so that
  // a rim of the dark shape remains as the edge. Swapping a pair would hide that edge.
  return (
    <Canvas width={160.482} height={91.573} viewBox="0 0 160.482 91.573" {...props}>
      <Rect width={135.39} height={91.573} rx={9} fill="#8FA8B4" />
      <Path
        fill="#667A83"
        d="M3 87 56 44H79.39L132.39 87C130.8 89.8 128 91.573 124.5 91.573H10.89C7.4 91.573 4.5 89.8 3 87Z"
      />
      <Path
        fill="#8FA8B4"
        d="M5.5 89.5 58 47.5H77.39L129.89 89.5C128.4 90.9 126.5 91.573 124.5 91.573H10.89C8.9 91.573 7 90.9 5.5 89.5Z"
      />
      <Path
        fill="#667A83"
        d="M2.3 4.5C3.9 1.8 6.7 0 10 0H125.39C128.7 0 131.5 1.8 133.09 4.5L75 54A11.5 11.5 0 0 1 60.39 54Z"
      />
      <Path
        fill="#A6BBC5"
        d="M4.5 2C6 .7 8 0 10 0H125.39C127.4 0 129.4 .7 130.89 2L74.5 50A10.5 10.5 0 0 1 60.89 50Z"
      />
      <Circle cx={137.989} cy={68.741} r={22.494} fill="#F13A44" />
      <Path
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M128.5 69.5 135 76 148 62"
      />
    </Canvas>
  );
}
