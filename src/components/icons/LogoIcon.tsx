// Made by scripts/makePictures.mjs from assets/sources/drawings/LogoIcon.svg.
import { Canvas, type DrawingProps } from './Canvas';
import { Wordmark } from './pieces/Wordmark';

/**
 * Shows the wordmark in its own large coordinates and leaves the shrinking to 175 by 40 to the
 * viewBox.
 */
export function LogoIcon(props: DrawingProps) {
  return (
    <Canvas width={175} height={40} viewBox="0 0 973.2 223.98" {...props}>
      <Wordmark />
    </Canvas>
  );
}
