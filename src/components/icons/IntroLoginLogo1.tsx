// Made by scripts/makePictures.mjs from assets/sources/drawings/IntroLoginLogo1.svg.
import { Ellipse } from 'react-native-svg';
import { Canvas } from './Canvas';

export function IntroLoginLogo1() {
  return (
    <Canvas width={221} height={200}>
      <Ellipse cx={110.5} cy={196} rx={110.5} ry={4} fill="#F7FBFF" />
    </Canvas>
  );
}
