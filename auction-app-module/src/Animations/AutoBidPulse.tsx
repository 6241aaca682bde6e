import { View } from 'react-native';
import { LottiePlayer } from './LottiePlayer';

const SIZE = 1000;
const FRAMES = 120;
/** A disc grows and fades over so many frames, and the next one starts after so many. */
const LIFE = 90;
const GAP = 30;

const still = (value: unknown) => ({ a: 0, k: value });

const disc = (start: number, index: number) => {
  const over = (from: number[], to: number[]) => ({
    a: 1,
    k: [
      { t: start, s: from, e: to, o: { x: 0.33, y: 0.33 }, i: { x: 0.67, y: 0.67 } },
      { t: start + LIFE, s: to },
    ],
  });
  return {
    ty: 4,
    ind: index + 1,
    ip: start,
    op: start + LIFE,
    st: 0,
    sr: 1,
    ks: {
      o: over([100], [0]),
      s: over([1, 1, 100], [100, 100, 100]),
      p: still([SIZE / 2, SIZE / 2, 0]),
      a: still([0, 0, 0]),
      r: still(0),
    },
    shapes: [
      { ty: 'el', d: 1, p: still([0, 0]), s: still([SIZE, SIZE]) },
      { ty: 'fl', c: still([0.95, 0.09, 0.09, 1]), o: still(100) },
    ],
  };
};

const IC_AUTO_BID_LOTTIE_JSON = {
  v: '4.7.1',
  w: SIZE,
  h: SIZE,
  fr: 30,
  ip: 0,
  op: FRAMES,
  assets: [],
  // Two discs are under way at the first frame, as at the last: the loop has no seam.
  layers: [-2, -1, 0, 1, 2, 3].map(turn => turn * GAP).map(disc),
};

/** Shows that an automatic bid is at work. */
export function AutoBidPulse() {
  return (
    <View aria-hidden style={{ width: 24, height: 24 }}>
      <LottiePlayer source={IC_AUTO_BID_LOTTIE_JSON} />
    </View>
  );
}
