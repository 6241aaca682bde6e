/*
 * Draws one line with an icon and the date in expires_on, worded as a renewal or as an expiry. The
 * account is checked first, then the state of the ad, then the date, and the order decides whether
 * nothing, a blank or a line appears. Both wordings share one small row component.
 */
import { inOnePiece } from '@sellvane/platform/mirror/directed';
import type { ReactNode } from 'react';
import { Icon, type IconProps } from '#/components/Icon';
import { Box, type ColorValue, HStack, Text } from '#/components/kit';
import { translate } from '#/core/texts';
import { AutoRenewIcon } from '#/features/products/AutoRenewIcon';
import { useIsOnePackageUser } from '#/features/session';
import { isFlagged, type Listing } from '../listing';

interface ExpiryInfoProps {
  listing: Listing;
  iconColor: IconProps['color'];
  fontColor?: ColorValue;
}

/** Until when an ad runs, or when it renews itself. Only one-package accounts have ads that renew themselves. */
export function ExpiryInfo({ listing, iconColor, fontColor = '$grey800' }: ExpiryInfoProps) {
  const isOnePackageUser = useIsOnePackageUser();
  const { expires_on, products_info } = listing;
  if (!isOnePackageUser) return null;
  // A flagged ad shows no date but leaves a blank 22 high. The test stands before the one for the
  // date, so a flagged ad without a date gets the blank too.
  if (isFlagged(listing)) return <Box h={22} />;
  if (!expires_on) return null;

  // Both branches print the same field, which is the day of renewal when is_auto_renew is set.
  // Missing products_info counts as no renewal.
  return products_info?.is_auto_renew ? (
    <ListingInfoIcon
      icon={<AutoRenewIcon />}
      text={`${translate('auto_renew_on')} ${inOnePiece(expires_on)}`}
      color={fontColor}
    />
  ) : (
    <ListingInfoIcon
      icon={<Icon name="access-time-filled" size="sm" color={iconColor} />}
      text={`${translate('expires_on')} ${inOnePiece(expires_on)}`}
      color={fontColor}
    />
  );
}

function ListingInfoIcon({ icon, text, color }: { icon: ReactNode; text: string; color: ColorValue }) {
  return (
    <HStack alignItems="center" gap="$1" mt="$1">
      {icon}
      <Text testID="posted-date" fontFamily="$body" variant="note" color={color}>
        {text}
      </Text>
    </HStack>
  );
}
