import type { DrawingProps } from './Canvas';
import { LeadsPicture } from './LeadsPicture';

interface Props extends DrawingProps {
  /** The picture's size in its own pixels; the canvas has `width` and `height`. */
  imageWidth?: number | string;
  imageHeight?: number | string;
}

export function IntroLeadsLogo1(props: Props) {
  return <LeadsPicture {...props} picture={require('../../../assets/images/drawings/leads-1.png')} />;
}
