import type { Ref } from 'react';
import { STAMP_HEIGHT, stampWidth } from '#/features/auctionAccount/signature';

export interface Point {
  x: number;
  y: number;
}

const middle = (a: Point, b: Point) => `${(a.x + b.x) / 2} ${(a.y + b.y) / 2}`;

/** A smooth line through the places that a finger has touched, as path data. */
export function pathOf(stroke: Point[]) {
  const [start, ...others] = stroke;
  if (!start) return '';
  const end = stroke.at(-1)!;
  const curves = others
    .slice(0, -1)
    .map((point, i) => `Q ${point.x} ${point.y} ${middle(point, others[i + 1]!)}`);
  // The end is drawn even where it is the start: a touch without a move leaves a dot.
  return [`M ${start.x} ${start.y}`, ...curves, `L ${end.x + 0.01} ${end.y}`].join(' ');
}

export interface TypedSignatureHandle {
  /** A PNG as a data URL. */
  takePicture: () => Promise<string>;
}

export interface TypedSignatureProps {
  ref: Ref<TypedSignatureHandle>;
  name: string;
}

export const STRIP_HEIGHT = 40;

/** A name looks on the screen as it will on the page: only smaller. */
export const stripWidth = (name: string) =>
  (stampWidth({ type: 'type', data: name }) * STRIP_HEIGHT) / STAMP_HEIGHT;
