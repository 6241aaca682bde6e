/*
 * Like its siblings, but with the third image; size comes from the caller.
 */
import type { DrawingProps } from './Canvas';
import { LeadsPicture } from './LeadsPicture';

export function IntroLeadsLogo3(props: DrawingProps) {
  return <LeadsPicture {...props} picture={require('../../../assets/images/drawings/leads-3.png')} />;
}
