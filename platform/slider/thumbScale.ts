/** A thumb is as long as its slider is thick and stays within it, so its middle never reaches the slider's ends. */
export interface SliderSize {
  length: number;
  thickness: number;
}

/** How far the middle of a thumb can go. */
export const runOf = ({ length, thickness }: SliderSize) => Math.max(1, length - thickness);

/** Where a thumb has its middle under the finger: 0 at the slider's beginning, 1 at its end. */
export const shareAt = (place: number, size: SliderSize) => (place - size.thickness / 2) / runOf(size);
