export interface Size {
  width: number;
  height: number;
}

/** How much a picture is enlarged, and how far its middle lies from the middle of its frame. */
export interface Zoom {
  scale: number;
  x: number;
  y: number;
}

export const WHOLE: Zoom = { scale: 1, x: 0, y: 0 };
const LARGEST = 5;

/** Enlarges by a factor; what lies at the point, counted from the frame's corner, stays there. */
export function zoomAround(
  { scale, x, y }: Zoom,
  factor: number,
  pointX: number,
  pointY: number,
  frame: Size,
): Zoom {
  'worklet';
  const next = Math.min(Math.max(scale * factor, 1), LARGEST);
  const fromMiddleX = pointX - frame.width / 2;
  const fromMiddleY = pointY - frame.height / 2;
  return {
    scale: next,
    x: fromMiddleX - ((fromMiddleX - x) * next) / scale,
    y: fromMiddleY - ((fromMiddleY - y) * next) / scale,
  };
}

/** Lets no edge of the picture come further in than it must. `shape` is its height over its width. */
export function keepInFrame({ scale, x, y }: Zoom, frame: Size, shape: number): Zoom {
  'worklet';
  const width = Math.min(frame.width, frame.height / shape) * scale;
  const playX = Math.max(0, (width - frame.width) / 2);
  const playY = Math.max(0, (width * shape - frame.height) / 2);
  return { scale, x: Math.min(Math.max(x, -playX), playX), y: Math.min(Math.max(y, -playY), playY) };
}
