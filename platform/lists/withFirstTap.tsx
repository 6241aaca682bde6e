import type { ElementType } from 'react';
import { withPlacedContent } from './withPlacedContent';

/**
 * On a phone a scroller keeps the first tap beside an open keyboard for itself, and only closes the keyboard: even a tap
 * on a sheet above the page, if the sheet is its child in React. Ours leave the tap to what lies under the finger.
 */
export function withFirstTap<Scroller extends ElementType>(Scroller: Scroller) {
  const Plain = withPlacedContent(Scroller) as ElementType;
  return (props => <Plain keyboardShouldPersistTaps="handled" {...props} />) as ElementType as Scroller;
}
