import { Svg, type SvgProps } from 'react-native-svg';

/** Everything that the canvas takes; children are the drawing's own. */
export type DrawingProps = Omit<SvgProps, 'children'>;

/** Phones do not read "65px" as a length. */
export function canvasLength<Length>(length: Length) {
  return typeof length === 'string' && length.endsWith('px') ? Number.parseFloat(length) : length;
}

export function Canvas({ width, height, ...props }: SvgProps) {
  return <Svg fill="none" {...props} width={canvasLength(width)} height={canvasLength(height)} />;
}
