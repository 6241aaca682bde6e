// Made by scripts/makePictures.mjs from assets/sources/drawings/AuctionAnnouncementIcon.svg.
import { Circle, ClipPath, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';
import { Phone } from './pieces/Phone';
import { TwoCars } from './pieces/TwoCars';
import { useDrawingId } from './useDrawingId';

/**
 * Pieces are painted in the order in which they stand: shadow, cars, phone, live label, bidding
 * paddle and stopwatch, each later one over the earlier. There is no viewBox, so a caller's width
 * or height alone changes the visible area and not the size of the drawing.
 */
export function AuctionAnnouncementIcon(props: DrawingProps) {
  // Names the clip path and the reference to it, which must match.
  const id = useDrawingId();
  // The square clip cuts at 128: the cars' x of 221 lands at 221 * 0.611 - 4.4, about 130.6. What
  // is on the phone uses the phone's coordinates and shrinks with it, so its panel at x 10 lands
  // at 10 * 0.64 + 36 = 42.4. The second listing repeats the first 30 units lower, with three dots
  // for two. The label's arcs have negative y but stay visible, as their group starts at 16. The
  // paddle turns about 16 16, its disc's centre, so only the handle and the letters tilt; the disc
  // covers the handle's top.
  return (
    <Canvas width={128} height={128} {...props}>
      <ClipPath id={`${id}square`}>
        <Path d="M0 0H128V128H0Z" />
      </ClipPath>
      <G clipPath={`url(#${id}square)`}>
        <Ellipse cx={64} cy={116} rx={62} ry={8} fill="#F7FBFF" />
        <G transform="translate(-4.4 5) scale(0.611)">
          <TwoCars />
        </G>
        <G transform="translate(36 12) scale(.64)">
          <Phone />
          <Rect x={10} y={46} width={64} height={68} rx={5} fill="#FFFFFF" />
          <Rect x={15} y={53} width={20} height={20} rx={3} fill="#CEDEE7" />
          <Rect x={40} y={54} width={28} height={4} rx={2} fill="#C3D3DB" />
          <Rect x={40} y={62} width={18} height={5} rx={2.5} fill="#DF2832" />
          <Path
            fill="#202244"
            d="M41 72.5A1.7 1.7 0 1 1 44.4 72.5 1.7 1.7 0 0 1 41 72.5ZM47 72.5A1.7 1.7 0 1 1 50.4 72.5 1.7 1.7 0 0 1 47 72.5Z"
          />
          <Rect x={15} y={83} width={20} height={20} rx={3} fill="#CEDEE7" />
          <Rect x={40} y={84} width={28} height={4} rx={2} fill="#C3D3DB" />
          <Rect x={40} y={92} width={18} height={5} rx={2.5} fill="#DF2832" />
          <Path
            fill="#202244"
            d="M41 102.5A1.7 1.7 0 1 1 44.4 102.5 1.7 1.7 0 0 1 41 102.5ZM47 102.5A1.7 1.7 0 1 1 50.4 102.5 1.7 1.7 0 0 1 47 102.5ZM53 102.5A1.7 1.7 0 1 1 56.4 102.5 1.7 1.7 0 0 1 53 102.5Z"
          />
        </G>
        <G transform="translate(12 16)">
          <Rect x={1} y={1} width={46} height={18} rx={5} fill="#DF2832" stroke="#202244" strokeWidth={2} />
          <Path
            fill="none"
            stroke="#FFFFFF"
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
            d="M14 6V14H17.5M21 6V14M24.5 6 27 14 29.5 6M37 6H33V14H37M33 10H36.3"
          />
          <Circle cx={7.5} cy={10} r={1.8} fill="#FFFFFF" />
          <Path
            fill="none"
            stroke="#202244"
            strokeWidth={2}
            strokeLinecap="round"
            d="M17 -3.5A10 10 0 0 1 31 -3.5M13 -7.5A15.5 15.5 0 0 1 35 -7.5"
          />
        </G>
        <G transform="translate(34 86) rotate(-14 16 16)">
          <Rect x={13.5} y={28} width={5} height={16} rx={2.5} fill="#202244" />
          <Circle cx={16} cy={16} r={15} fill="#F13A44" />
          <Path
            fill="none"
            stroke="#202244"
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
            d="M6 12V20H8.5A2.2 2.2 0 0 0 8.5 15.7 2 2 0 0 0 8.5 12ZM6 15.7H8.5M15 12V20M19 12V20H20.5A4 4 0 0 0 20.5 12Z"
          />
        </G>
        <G transform="translate(72 88)">
          <Path fill="#202244" d="M11 0H17V5H11ZM23.5 5 26.5 8 24 10.5 21 7.5Z" />
          <Circle cx={14} cy={17} r={13} fill="#DF2832" />
          <Circle cx={14} cy={17} r={9} fill="#FFFFFF" />
          <Path
            fill="none"
            stroke="#202244"
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
            d="M14 11V17L18 19.5"
          />
        </G>
      </G>
    </Canvas>
  );
}
