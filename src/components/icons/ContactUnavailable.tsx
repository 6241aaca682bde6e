/*
 * Places a bitmap in a 96 by 96 box; callers may change the size, but not the picture or its
 * placement.
 */
import type { DrawingProps } from './Canvas';
import { PlacedPicture } from './PlacedPicture';

export function ContactUnavailable(props: DrawingProps) {
  return (
    <PlacedPicture
      width={96}
      height={96}
      {...props}
      picture={require('../../../assets/images/drawings/contact-unavailable.png')}
      pictureWidth={304}
      pictureHeight={372}
      scale={0.28224}
      left={-0.96}
      top={-3.072}
    />
  );
}
