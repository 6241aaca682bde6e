// Made by scripts/makePictures.mjs from assets/sources/drawings/ExportDone.svg.
import { Ellipse } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';

export function ExportDone(props: DrawingProps) {
  return (
    <Canvas width={160.482} height={91.573} viewBox="0 0 160.482 91.573" {...props}>
      <Ellipse cx={80.241} cy={87.573} rx={80.241} ry={4} fill="#F7FBFF" />
    </Canvas>
  );
}
