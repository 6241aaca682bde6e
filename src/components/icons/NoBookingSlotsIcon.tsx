// Made by scripts/makePictures.mjs from assets/sources/drawings/NoBookingSlotsIcon.svg.
import { Circle, ClipPath, G, Path, Rect } from 'react-native-svg';
import { useDrawingId } from './useDrawingId';
import { Phone } from './pieces/Phone';
import { Post } from './pieces/Post';
import { Canvas, type DrawingProps } from './Canvas';

export function NoBookingSlotsIcon(props: DrawingProps) {
  const id = useDrawingId();
  return (
    <Canvas width={204} height={187} viewBox="0 0 204 187" {...props}>
      <ClipPath id={`${id}round`}>
        <Circle cx={92} cy={86} r={84} />
      </ClipPath>
      <G clipPath={`url(#${id}round)`}>
        <Path fill="#FEF4F4" d="M0 0H184V180H0Z" />
        <G transform="translate(35 24) scale(1.36)">
          <Phone frame="#334155" />
          <G transform="translate(9 18)">
            <Post />
          </G>
          <G transform="translate(9 44)">
            <Post />
          </G>
          <G transform="translate(9 70)">
            <Post />
          </G>
          <G transform="translate(9 96)">
            <Post />
          </G>
        </G>
      </G>
      <Rect x={83.5} y={72} width={118} height={112} rx={11} fill="#1E293B" fillOpacity={0.14} />
      <Rect x={80} y={68} width={118} height={112} rx={11} fill="#FFFFFF" />
      <Path fill="#E52B2B" d="M80 79A11 11 0 0 1 91 68H187A11 11 0 0 1 198 79V96H80Z" />
      <Rect x={101} y={60} width={7} height={18} rx={3.5} fill="#334155" />
      <Rect x={170} y={60} width={7} height={18} rx={3.5} fill="#334155" />
      <Rect x={120} y={80} width={38} height={5} rx={2.5} fill="#F5AAAA" />
      <Rect x={91} y={106} width={27} height={27} rx={5} fill="#E52B2B" />
      <Circle cx={104.5} cy={119.5} r={8} fill="#FFFFFF" />
      <Path
        fill="none"
        stroke="#E52B2B"
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M101 119.7 103.5 122.2 108 117.2"
      />
      <Rect x={125.5} y={106} width={27} height={27} rx={5} fill="#E52B2B" />
      <Circle cx={139} cy={119.5} r={8} fill="#FFFFFF" />
      <Path
        fill="none"
        stroke="#E52B2B"
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M135.5 119.7 138 122.2 142.5 117.2"
      />
      <Rect x={160} y={106} width={27} height={27} rx={5} fill="#E52B2B" />
      <Circle cx={173.5} cy={119.5} r={8} fill="#FFFFFF" />
      <Path
        fill="none"
        stroke="#E52B2B"
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M170 119.7 172.5 122.2 177 117.2"
      />
      <Rect x={91} y={142} width={27} height={27} rx={5} fill="#E52B2B" />
      <Circle cx={104.5} cy={155.5} r={8} fill="#FFFFFF" />
      <Path
        fill="none"
        stroke="#E52B2B"
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M101 155.7 103.5 158.2 108 153.2"
      />
      <Rect x={125.5} y={142} width={27} height={27} rx={5} fill="#E52B2B" />
      <Circle cx={139} cy={155.5} r={8} fill="#FFFFFF" />
      <Path
        fill="none"
        stroke="#E52B2B"
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M135.5 155.7 138 158.2 142.5 153.2"
      />
      <Rect x={160} y={142} width={27} height={27} rx={5} fill="#E52B2B" />
      <Circle cx={173.5} cy={155.5} r={8} fill="#FFFFFF" />
      <Path
        fill="none"
        stroke="#E52B2B"
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M170 155.7 172.5 158.2 177 153.2"
      />
    </Canvas>
  );
}
