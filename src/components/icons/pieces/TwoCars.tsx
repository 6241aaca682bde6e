// Made by scripts/makePictures.mjs from assets/sources/pieces/two-cars.svg.
import { G } from 'react-native-svg';
import { Suv } from './Suv';

/**
 * Draws two cars facing each other. The negative x scale mirrors the second, which therefore
 * extends left from 217; the two color props repaint that car and not the first.
 */
export function TwoCars({
  slate = '#8FA8B4',
  lightSlate = '#B5C5CC',
}: {
  slate?: string;
  lightSlate?: string;
}) {
  return (
    <G fill="none">
      <G transform="translate(4 116) scale(.72)">
        <Suv paint="#D4DBDE" light="#F1F5F9" shade="#B5C5CC" />
      </G>
      <G transform="translate(217 116) scale(-.72 .72)">
        <Suv paint={slate} light={lightSlate} shade="#60757E" tail="#FF7D26" />
      </G>
    </G>
  );
}
