// Made by scripts/makePictures.mjs from assets/sources/drawings/LearnMoreCreditsIcon.svg.
import { Circle, Path } from 'react-native-svg';
import { Canvas } from './Canvas';

/**
 * Draws a red flame inside a ring on a pale disc. It takes no props, so callers can change neither
 * size nor color; the ring reaches 12.7 units out of the disc's 18.
 */
export function LearnMoreCreditsIcon() {
  return (
    <Canvas width={36} height={36} viewBox="0 0 36 36">
      <Circle cx={18} cy={18} r={18} fill="#E52B2B" opacity={0.3} />
      <Circle cx={18} cy={18} r={11.5} stroke="#E52B2B" strokeWidth={2.4} />
      <Path
        fill="#E52B2B"
        d="M18.4 10.8c.3 2.6 4.4 4.6 4.4 8.9a4.8 4.8 0 0 1-9.6 0c0-1.6.7-2.9 1.7-3.9.2 1 .7 1.7 1.4 2-.4-2.8.3-5.3 2.1-7Z"
      />
    </Canvas>
  );
}
