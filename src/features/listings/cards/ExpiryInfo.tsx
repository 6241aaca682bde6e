import { inOnePiece } from '@sellvane/platform/mirror/directed';
import type { IconProps } from '#/components/Icon';
import { Box, type ColorValue } from '#/components/kit';
import { useFormatMessage } from '#/core/texts';
import { useIsOnePackageUser } from '#/features/session';
import { type Listing, isFlagged } from '../listing';
import { ListingInfoIcon } from './ListingInfoIcon';

interface ExpiryInfoProps {
  listing: Listing;
  iconColor: IconProps['color'];
  fontColor?: ColorValue;
}

/** Until when an ad runs, or when it renews itself. Only one-package accounts have ads that renew themselves. */
export function ExpiryInfo({ listing, iconColor, fontColor }: ExpiryInfoProps) {
  const formatMessage = useFormatMessage();
  const isOnePackageUser = useIsOnePackageUser();
  const { expires_on, products_info } = listing;
  if (!isOnePackageUser) return null;
  if (isFlagged(listing)) return <Box h={22} />;
  if (!expires_on) return null;

  if (products_info?.is_auto_renew) {
    return (
      <ListingInfoIcon
        testID="posted-date"
        isAutoNew
        text={`${formatMessage('auto_renew_on')} ${inOnePiece(expires_on)}`}
        fontColor={fontColor}
      />
    );
  }
  return (
    <ListingInfoIcon
      testID="posted-date"
      icon="access-time-filled"
      iconColor={iconColor}
      text={`${formatMessage('expires_on')} ${inOnePiece(expires_on)}`}
      fontColor={fontColor}
    />
  );
}
