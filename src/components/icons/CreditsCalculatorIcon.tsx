// Made by scripts/makePictures.mjs from assets/sources/drawings/CreditsCalculatorIcon.svg.
import { Path, Rect } from 'react-native-svg';
import { Canvas } from './Canvas';

/**
 * Four signs, one in each quarter of the square: plus, minus, times and equals. They are strokes
 * of 1.6 against the frame's 2.2, which keeps them apart at this small size.
 */
export function CreditsCalculatorIcon() {
  return (
    <Canvas width={32} height={32} viewBox="0 0 36 36">
      <Rect width={36} height={36} rx={11} fill="#E52B2B" opacity={0.3} />
      <Rect x={7.5} y={7.5} width={21} height={21} rx={3.5} stroke="#E52B2B" strokeWidth={2.2} />
      <Path
        stroke="#E52B2B"
        strokeWidth={1.6}
        strokeLinecap="round"
        d="M11.6 14h4.4M13.8 11.8v4.4M20 14h4.4M12.2 20.6l3.2 3.2m0-3.2-3.2 3.2M20 20.8h4.4M20 23.6h4.4"
      />
    </Canvas>
  );
}
