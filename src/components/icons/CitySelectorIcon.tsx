// Made by scripts/makePictures.mjs from assets/sources/drawings/CitySelectorIcon.svg.
import { Circle, Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';

export function CitySelectorIcon(props: DrawingProps) {
  return (
    <Canvas width={32} height={32} viewBox="0 0 36 36" {...props}>
      <Circle cx={21} cy={16} r={14} fill="#FAD5D5" />
      <Path
        stroke="#E52B2B"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M2 32h32M5 32V15h7M12 32V5h12v27M24 19h7v13M16 10h4M16 15h4M16 20h4M18 27v5M8.5 20v1M8.5 25v1M27.5 24v1"
      />
    </Canvas>
  );
}
