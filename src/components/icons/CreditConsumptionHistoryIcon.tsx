// Made by scripts/makePictures.mjs from assets/sources/drawings/CreditConsumptionHistoryIcon.svg.
import { Circle, Path } from 'react-native-svg';
import { Canvas } from './Canvas';

/**
 * A clock whose rim ends in an arrow that points back. The opacity belongs to the disc alone, so
 * the lines over it keep the full red.
 */
export function CreditConsumptionHistoryIcon() {
  return (
    <Canvas width={32} height={32} viewBox="0 0 36 36">
      <Circle cx={18} cy={18} r={18} fill="#E52B2B" opacity={0.3} />
      <Path
        stroke="#E52B2B"
        strokeWidth={2.4}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M7.7 20a10.5 10.5 0 1 0 1.2-7.2M8.2 8.4v4.8H13M18 12.6V18l3.8 2.4"
      />
    </Canvas>
  );
}
