// Made by scripts/makePictures.mjs from assets/sources/drawings/IntroLoginLogo2.svg.
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Canvas } from './Canvas';
import { PhoneWithPosts } from './pieces/PhoneWithPosts';
import { TwoCars } from './pieces/TwoCars';

/**
 * The same scene as IntroLoginLogo1, with greyer cars and a target and a bar chart on either side
 * of the phone. Both extras come after the phone and would cover it where they meet.
 */
export function IntroLoginLogo2() {
  // The red pill and the three dots sit inside the phone's group and so follow its shift and
  // scale: x 73 lands at 73 * 1.1 + 64 = 144.3. In the chart y plus height is 38 for every bar,
  // which keeps them on one base line; a new height needs a new y. Each red bar starts 5.5 to the
  // right of its dark partner.
  return (
    <Canvas width={221} height={200}>
      <Ellipse cx={110.5} cy={184} rx={105} ry={13} fill="#F7FBFF" />
      <TwoCars slate="#667A83" lightSlate="#8FA8B4" />
      <G transform="translate(64 8) scale(1.1)">
        <PhoneWithPosts />
        <Rect x={73} y={78} width={15} height={6} rx={3} fill="#F13A44" />
        <Circle cx={74} cy={97} r={2} fill="#202244" />
        <Circle cx={80} cy={97} r={2} fill="#202244" />
        <Circle cx={86} cy={97} r={2} fill="#202244" />
      </G>
      <G transform="translate(30 18)">
        <Circle cx={26} cy={26} r={21} fill="#FFFFFF" stroke="#F13A44" strokeWidth={4} />
        <Circle cx={26} cy={26} r={12} fill="none" stroke="#F13A44" strokeWidth={4} />
        <Circle cx={26} cy={26} r={4.5} fill="#F13A44" />
        <Path
          fill="none"
          stroke="#DF2832"
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
          d="M26 26 2 2M2 10V2H10"
        />
      </G>
      <G transform="translate(146 22)">
        <Rect width={58} height={46} rx={6} fill="#FFFFFF" fillOpacity={0.7} stroke="#E2E8EB" />
        <Rect x={7} y={24} width={5} height={14} rx={1.5} fill="#202244" />
        <Rect x={19} y={18} width={5} height={20} rx={1.5} fill="#202244" />
        <Rect x={31} y={14} width={5} height={24} rx={1.5} fill="#202244" />
        <Rect x={43} y={8} width={5} height={30} rx={1.5} fill="#202244" />
        <Rect x={12.5} y={28} width={5} height={10} rx={1.5} fill="#F13A44" />
        <Rect x={24.5} y={24} width={5} height={14} rx={1.5} fill="#F13A44" />
        <Rect x={36.5} y={18} width={5} height={20} rx={1.5} fill="#F13A44" />
        <Rect x={48.5} y={14} width={5} height={24} rx={1.5} fill="#F13A44" />
      </G>
    </Canvas>
  );
}
