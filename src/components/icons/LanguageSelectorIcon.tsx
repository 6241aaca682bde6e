// Made by scripts/makePictures.mjs from assets/sources/drawings/LanguageSelectorIcon.svg.
import { Circle, Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';

/**
 * A globe with one pair of meridians and two parallels. The pale disc lies 5 units lower and
 * further right, and shows through the globe, which has a stroke but no fill.
 */
export function LanguageSelectorIcon(props: DrawingProps) {
  return (
    <Canvas width={32} height={32} viewBox="0 0 36 36" {...props}>
      <Circle cx={22} cy={22} r={12} fill="#F5AAAA" />
      <Circle cx={17} cy={17} r={14} stroke="#E52B2B" strokeWidth={2} />
      <Path
        stroke="#E52B2B"
        strokeWidth={2}
        strokeLinejoin="round"
        d="M17 3c-8.5 8-8.5 20 0 28c8.5-8 8.5-20 0-28ZM4 12h26M4 22h26"
      />
    </Canvas>
  );
}
