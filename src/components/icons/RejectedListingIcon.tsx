// Made by scripts/makePictures.mjs from assets/sources/drawings/RejectedListingIcon.svg.
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';
import { Standing } from './pieces/Standing';

/**
 * Draws a standing figure beside a large frowning face, on a pale blob with a shadow at the
 * ground. Order matters, as later shapes cover earlier ones: the figure is painted over the
 * translucent face. It is moved down by 19, so its soles at 94 land on 113, the middle of the
 * shadow. The mouth's ends lie at 66 and its middle near 61, which makes the frown.
 */
export function RejectedListingIcon(props: DrawingProps) {
  return (
    <Canvas width={166} height={123} {...props}>
      <Path
        fill="#C2C4C7"
        fillOpacity={0.1}
        d="M18 30C34 8 62 14 86 7S140 4 155 28 164 78 156 97 132 117 90 117 24 120 10 97 3 52 18 30Z"
      />
      <Ellipse cx={80} cy={113} rx={66} ry={5} fill="#C2C4C7" fillOpacity={0.25} />
      <Circle cx={112} cy={52} r={29} fill="#FFBF2D" fillOpacity={0.42} />
      <Circle cx={102} cy={46} r={3.2} fill="#444053" />
      <Circle cx={122} cy={46} r={3.2} fill="#444053" />
      <Path
        fill="none"
        stroke="#444053"
        strokeWidth={3}
        strokeLinecap="round"
        d="M101 66C105 59 119 59 123 66"
      />
      <Path
        fill="none"
        stroke="#E00000"
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M36 13C38 8 41 8 40.5 12S43 16 45 11 49 8 48.5 12M56 9C58 5 61 5.5 60 9S63 12 65 8"
      />
      <G transform="translate(32 19)">
        <Standing />
      </G>
      <Path
        fill="#E00000"
        d="M16 111 20 102 24 111ZM146 104.5A3.5 3.5 0 1 1 146 111.5 3.5 3.5 0 0 1 146 104.5ZM134 107H139V112H134Z"
      />
    </Canvas>
  );
}
