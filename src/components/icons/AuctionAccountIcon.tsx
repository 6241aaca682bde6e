// Made by scripts/makePictures.mjs from assets/sources/drawings/AuctionAccountIcon.svg.
import { Circle, G, Mask, Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';
import { useDrawingId } from './useDrawingId';

/**
 * The mask keeps the drawing inside a disc: radius 18.5 plus half of the 3 wide stroke makes 20,
 * half the canvas.
 */
export function AuctionAccountIcon(props: DrawingProps) {
  // Goes into both the mask's id and the url that refers to it; the two must stay the same, or the
  // group loses its mask.
  const id = useDrawingId();
  return (
    <Canvas width={40} height={40} viewBox="0 0 40 40" {...props}>
      <Mask id={`${id}a`} maskType="alpha" maskUnits="userSpaceOnUse" x={0} y={0} width={40} height={40}>
        <Circle cx={20} cy={20} r={18.5} fill="#F7F7F8" stroke="#F7F7F8" strokeWidth={3} />
      </Mask>
      <G mask={`url(#${id}a)`}>
        <Path fill="#F7F7F8" d="M0 0h40v40H0Z" />
        <Path
          stroke="#C2C4C7"
          strokeWidth={2.5}
          strokeLinecap="round"
          strokeLinejoin="round"
          d="M17.2 9.6l8.2 8.2l-6 6l-8.2-8.2ZM15.6 8l11.4 11.4M9.6 14l11.4 11.4M22.6 21l8.6 8.6M9.4 31.4h11.4M11.6 27.8h7"
        />
      </G>
    </Canvas>
  );
}
