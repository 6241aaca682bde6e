/*
 * Hands LeadsPicture its image, which follows the props and so cannot be replaced.
 */
import type { DrawingProps } from './Canvas';
import { LeadsPicture } from './LeadsPicture';

export function IntroLeadsLogo2(props: DrawingProps) {
  return <LeadsPicture {...props} picture={require('../../../assets/images/drawings/leads-2.png')} />;
}
