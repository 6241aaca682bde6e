// Made by scripts/makePictures.mjs from assets/sources/drawings/ManageUsersIcon.svg.
import { Circle, Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';

/**
 * Draws two people, the pale one first so that the red one in front covers part of it. The shapes
 * use 36 units but show at 32 by default, so a unit measures about 0.89.
 */
export function ManageUsersIcon(props: DrawingProps) {
  return (
    <Canvas width={32} height={32} viewBox="0 0 36 36" {...props}>
      <Circle cx={24.5} cy={12} r={4.5} fill="#F5AAAA" />
      <Path fill="#F5AAAA" d="M15.5 27.5a9 9 0 0 1 18 0a1.5 1.5 0 0 1-1.5 1.5H17a1.5 1.5 0 0 1-1.5-1.5Z" />
      <Circle cx={13.5} cy={11.5} r={5.5} fill="#E52B2B" />
      <Path fill="#E52B2B" d="M2.5 29.5a11 10.5 0 0 1 22 0A1.5 1.5 0 0 1 23 31H4a1.5 1.5 0 0 1-1.5-1.5Z" />
    </Canvas>
  );
}
