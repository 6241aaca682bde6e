import { isDrawnByBrowser } from '@sellvane/platform/device';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Svg, { Path } from 'react-native-svg';
import { Box, colorToken } from '#/components/kit';
import type { SignatureCaptureHandle } from './types';

const HEIGHT = 110;
const PEN_WIDTH = 2.5;
/** Makes the picture of a browser, which counts no pixels of the screen, sharp enough to be printed. */
const BROWSER_SCALE = 4;

/** A sheet to sign on with a finger or the mouse. */
export function SignaturePad({ ref }: { ref: Ref<SignatureCaptureHandle> }) {
  const [width, setWidth] = useState(0);
  const [strokes, setStrokes] = useState<Point[][]>([]);
  const drawing = useRef<Svg>(null);

  const takePicture = () =>
    new Promise<string>(resolve =>
      drawing.current!.toDataURL(
        picture => resolve(`data:image/png;base64,${picture}`),
        // iOS would enlarge the sheet of paper, but not what is drawn on it.
        isDrawnByBrowser
          ? { width: Math.round(width * BROWSER_SCALE), height: HEIGHT * BROWSER_SCALE }
          : undefined,
      ),
    );

  useImperativeHandle(ref, () => ({
    clear: () => setStrokes([]),
    getDataURL: async () => (strokes.length > 0 ? takePicture() : undefined),
  }));

  const draw = Gesture.Pan()
    .withTestId('signature-pen')
    .runOnJS(true)
    .minDistance(0)
    .onBegin(({ x, y }) => setStrokes(drawn => [...drawn, [{ x, y }]]))
    .onUpdate(({ x, y }) =>
      setStrokes(drawn => [...drawn.slice(0, -1), [...(drawn.at(-1) ?? []), { x, y }]]),
    );

  return (
    <GestureDetector gesture={draw}>
      <View
        testID="auction-sign-sgnature-pad"
        style={{ width: '100%', height: HEIGHT }}
        onLayout={({ nativeEvent: { layout } }) => {
          setWidth(layout.width);
          setStrokes(drawn => fitted(drawn, width, layout.width));
        }}
      >
        <Box position="absolute" bottom={24} left={24} right={24} h={1} bg="$grey100" />
        {width > 0 ? (
          <Svg ref={drawing} width={width} height={HEIGHT} viewBox={`0 0 ${width} ${HEIGHT}`}>
            {strokes.map((stroke, index) => (
              <Path
                key={index}
                d={pathOf(stroke)}
                fill="none"
                stroke={colorToken('$grey1000')}
                strokeWidth={PEN_WIDTH}
                strokeLinecap="round"
                strokeLinejoin="round"
              />
            ))}
          </Svg>
        ) : null}
      </View>
    </GestureDetector>
  );
}

interface Point {
  x: number;
  y: number;
}

/** A drawing that the pad has become too narrow for, as when the phone is turned, shrinks with it. */
function fitted(strokes: Point[][], before: number, width: number) {
  const reach = Math.max(0, ...strokes.flat().map(({ x }) => x + PEN_WIDTH));
  if (reach <= width) return strokes;
  const scale = width / Math.max(before, reach);
  const centre = HEIGHT / 2;
  return strokes.map(stroke =>
    stroke.map(({ x, y }) => ({ x: x * scale, y: centre + (y - centre) * scale })),
  );
}

const middle = (a: Point, b: Point) => `${(a.x + b.x) / 2} ${(a.y + b.y) / 2}`;

/** A smooth line through the places that a finger has touched, as path data. */
function pathOf(stroke: Point[]) {
  const [start, ...others] = stroke;
  if (!start) return '';
  const end = stroke.at(-1)!;
  const curves = others
    .slice(0, -1)
    .map((point, i) => `Q ${point.x} ${point.y} ${middle(point, others[i + 1]!)}`);
  // The end is drawn even where it is the start: a touch without a move leaves a dot.
  return [`M ${start.x} ${start.y}`, ...curves, `L ${end.x + 0.01} ${end.y}`].join(' ');
}
