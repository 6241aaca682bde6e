import { Canvas, type DrawingProps } from './Canvas';

interface Props extends DrawingProps {
  imageWidth?: number | string;
  imageHeight?: number | string;
}

export function IntroLeadsLogo1(props: Props) {
  return <Canvas width={128} height={128} {...props} />;
}
