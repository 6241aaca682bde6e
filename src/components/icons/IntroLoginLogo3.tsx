// Made by scripts/makePictures.mjs from assets/sources/drawings/IntroLoginLogo3.svg.
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Canvas } from './Canvas';
import { Phone } from './pieces/Phone';
import { TwoCars } from './pieces/TwoCars';

/**
 * The phone shows a bar chart and two gauges, with a pie chart in a speech bubble on the left and
 * two faint message bubbles on the right. The bare Phone is used here, as its screen is filled by
 * the shapes that follow it.
 */
export function IntroLoginLogo3() {
  // The bars stand 10.5 apart and end at y 68, so height and y change together. Each gauge is a
  // grey ring with a dark arc laid over it from the top, clockwise: about a third on the first,
  // three quarters on the second, which needs the large-arc flag. In the pie the dark half and the
  // red quarter lie on a white disc, whose uncovered quarter is the third share. The opacity of
  // 0.4 is set on the last group, so its bubbles and their white lines fade together.
  return (
    <Canvas width={221} height={200}>
      <Ellipse cx={110.5} cy={184} rx={105} ry={13} fill="#F7FBFF" />
      <TwoCars />
      <G transform="translate(64 8) scale(1.1)">
        <Phone />
        <Rect x={11} y={18} width={62} height={58} rx={5} fill="#FFFFFF" />
        <Rect x={18} y={52} width={7} height={16} rx={1.5} fill="#F13A44" />
        <Rect x={28.5} y={44} width={7} height={24} rx={1.5} fill="#F13A44" />
        <Rect x={39} y={48} width={7} height={20} rx={1.5} fill="#F13A44" />
        <Rect x={49.5} y={36} width={7} height={32} rx={1.5} fill="#F13A44" />
        <Rect x={60} y={28} width={7} height={40} rx={1.5} fill="#F13A44" />
        <Circle cx={26} cy={102} r={11} fill="none" stroke="#A2B1B7" strokeWidth={5} />
        <Path
          fill="none"
          stroke="#202244"
          strokeWidth={5}
          strokeLinecap="round"
          d="M26 91A11 11 0 0 1 35 108.3"
        />
        <Circle cx={58} cy={102} r={11} fill="none" stroke="#A2B1B7" strokeWidth={5} />
        <Path
          fill="none"
          stroke="#202244"
          strokeWidth={5}
          strokeLinecap="round"
          d="M58 91A11 11 0 1 1 47 102"
        />
      </G>
      <G transform="translate(8 34)">
        <Path
          fill="#E2E8EB"
          d="M8 0H58A8 8 0 0 1 66 8V56A8 8 0 0 1 58 64H34L24 74V64H8A8 8 0 0 1 0 56V8A8 8 0 0 1 8 0Z"
        />
        <Circle cx={22} cy={24} r={13} fill="#FFFFFF" />
        <Path fill="#202244" d="M22 11A13 13 0 0 1 22 37Z" />
        <Path fill="#F13A44" d="M22 24V37A13 13 0 0 1 9 24Z" />
        <Rect x={10} y={44} width={44} height={3.5} rx={1.75} fill="#FFFFFF" />
        <Rect x={42} y={18} width={16} height={3.5} rx={1.75} fill="#FFFFFF" />
        <Rect x={42} y={26} width={12} height={3.5} rx={1.75} fill="#FFFFFF" />
      </G>
      <G transform="translate(150 30)" opacity={0.4}>
        <Path
          fill="#95ABB5"
          d="M6 0H52A6 6 0 0 1 58 6V24A6 6 0 0 1 52 30H18L10 37V30H6A6 6 0 0 1 0 24V6A6 6 0 0 1 6 0ZM16 44H60A6 6 0 0 1 66 50V66A6 6 0 0 1 60 72H56V79L48 72H16A6 6 0 0 1 10 66V50A6 6 0 0 1 16 44Z"
        />
        <Path fill="#FFFFFF" d="M9 9H47V13H9ZM9 18H36V22H9ZM19 53H56V57H19ZM19 61H44V65H19Z" />
      </G>
    </Canvas>
  );
}
