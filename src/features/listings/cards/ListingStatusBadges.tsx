/*
 * Holds the labels that sale cards carry: a gradient badge for the state of an ad, tags for its
 * paid products, and a text style for badges that the rental labels use as well. The state badge
 * shows one state at most, chosen by a fixed precedence. Product tags may stand side by side, and
 * a neutral tag takes their place when there are none.
 */
import { isRTL } from '@sellvane/platform/mirror';
import { LinearGradient } from 'expo-linear-gradient';
import { Icon, type IconName } from '#/components/Icon';
import { type ColorValue, HStack, Text, type TextProps } from '#/components/kit';
import { colors } from '#/core/palette';
import { type TextKey, translate } from '#/core/texts';
import { LISTING_STATUS, type ListingStatus } from '../listing';

interface ListingStatusBadgesProps {
  listing_status?: ListingStatus;
  isReserved?: boolean;
}

/**
 * The text key comes first, then the colour where reading starts, then the colour where it ends.
 */
type Badge = [text: TextKey, from: string, to: string];

const { grey, primary } = colors;
const rejected: Badge = ['rejected', primary[800], primary[400]];
// White text must stay readable to its end.
const paused: Badge = ['inactive', grey[600], grey[400]];
const reserved: Badge = ['reserved', grey[600], grey[400]];

/** Why an ad does not sell at present, over its picture. */
export function ListingStatusBadges({ listing_status, isReserved }: ListingStatusBadgesProps) {
  // Lower case first, because badgeOf compares exactly with the values of LISTING_STATUS. A
  // missing status stays undefined and leaves the decision to isReserved.
  const badge = badgeOf(listing_status?.toLowerCase(), isReserved);
  if (!badge) return null;

  // The gradient runs along x from 0 to 1 whatever the reading direction, so the two colours
  // change places for right-to-left text. The darker one thus stays under the first letters.
  const [text, from, to] = badge;
  return (
    <LinearGradient
      colors={isRTL ? [to, from] : [from, to]}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={{ position: 'absolute', top: 1, left: 1, borderRadius: 2 }}
    >
      <Text fontFamily="$heading" fontSize={10} lineHeight={14} px="$1" color="$white">
        {translate(text).toUpperCase()}
      </Text>
    </LinearGradient>
  );
}

/**
 * The status goes before the reservation: a paused ad that is also reserved reads as inactive.
 * With another status or none, the badge is the reserved one or is missing.
 */
function badgeOf(status?: string, isReserved?: boolean) {
  if (status === LISTING_STATUS.PAUSED) return paused;
  if (status === LISTING_STATUS.REJECTED) return rejected;
  return isReserved ? reserved : undefined;
}

/**
 * A line of 16 less 2 above and 2 below takes up 12 in the layout. The caller's props come last,
 * so whoever passes another lineHeight must pass a matching my as well.
 */
export function BadgeText(props: TextProps) {
  return (
    <Text
      fontSize={10}
      // Android would cut the dots under Arabic letters off a lower line. The margins take its height back.
      lineHeight={16}
      my={-2}
      fontFamily="$heading"
      color="$white"
      borderRadius={4}
      {...props}
    />
  );
}

interface ListingVASBadgesProps {
  premium?: boolean;
  featured?: boolean;
  cotd_active?: boolean;
  cotd_booked?: boolean;
}

/** The paid products that work for an ad. */
export function ListingVASBadges({ premium, featured, cotd_active, cotd_booked }: ListingVASBadgesProps) {
  // An active cotd hides a booked one, so active, booked and premium together give two tags. The
  // neutral tag needs all four flags to be unset, which keeps the row from being empty.
  return (
    <HStack flexWrap="wrap" gap="$1">
      {cotd_active ? (
        <ListingTag testId="cotd_active" label={translate('cotd_active')} icon="local-fire-department" />
      ) : null}
      {cotd_booked && !cotd_active ? (
        <ListingTag testId="cotd_booked" label={translate('cotd_booked')} icon="refresh" />
      ) : null}
      {premium ? <ListingTag testId="premium" label={translate('premium')} icon="star" /> : null}
      {featured ? <ListingTag testId="featured" label={translate('featured')} icon="trending-up" /> : null}
      {premium || featured || cotd_active || cotd_booked ? null : (
        <ListingTag testId="no_product_applied" label={translate('no_product_applied')} bgColor="$light100" />
      )}
    </HStack>
  );
}

interface ListingTagProps {
  label: string;
  icon?: IconName;
  bgColor?: ColorValue;
  testId: string;
}

/**
 * The height is a minimum of 26, so tags with and without an icon line up as long as their content
 * is lower than that.
 */
function ListingTag({ label, icon, bgColor = '$blueGray200', testId }: ListingTagProps) {
  return (
    <HStack testID={testId} alignItems="center" gap="$1" px="$2" minH={26} borderRadius={4} bg={bgColor}>
      {icon ? <Icon name={icon} size="md" color="$grey900" /> : null}
      <Text fontFamily="$mono" variant="caption" color="$grey900">
        {label}
      </Text>
    </HStack>
  );
}
