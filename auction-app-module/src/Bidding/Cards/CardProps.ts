import type { LiveAuction } from '../useLiveAuction';

export interface CardProps {
  live: LiveAuction;
  /** The short form for the bar at the foot of a screen, in place of the section of a page. */
  stickyView?: boolean;
}
