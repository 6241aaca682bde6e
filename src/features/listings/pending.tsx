/*
 * Gives the listings screens the types of the product flows, hooks that return empty or inert
 * results, and the controls for a swiped row, for adding a listing and for select mode. The add
 * button and the product sheet read the same `selectActive` flag, so one goes when the other
 * comes. The sheet writes to the store only to mark or unmark all rows, and leaves ending select
 * mode to the caller's `onCancel`. Row actions and products are drawn in grey and have no press
 * handler.
 */
import type { ComponentType } from 'react';
import { Checkbox } from '#/components/Checkbox';
import { Icon, type IconName } from '#/components/Icon';
import {
  Box,
  Button,
  ButtonText,
  Center,
  Fab,
  FabLabel,
  Heading,
  HStack,
  Text,
  VStack,
} from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { isRTL } from '@sellvane/platform/mirror';
import { useAppDispatch } from '#/core/state/hooks';
import { type TextKey, useFormatMessage } from '#/core/texts';
import { checkPermission } from '#/core/utilities';
import type { CreditSlugValue } from '#/core/vocabulary';
import { useAllPermissions, useIsRentalAgentType } from '#/features/session';
import { useListingByIndexSelector, useListingSetActive } from './hooks';
import type { Listing, ListingStatus } from './listing';
import { deselectOrSelectAll } from './listingState';

/**
 * What the listings screens call of features that are still to come, under the names that those will have. A control
 * whose flow or menu is missing here is disabled; a widget that is missing leaves no gap. Take an entry off this list
 * by importing the real one in its place.
 */

type Done = (legacyIds: number[]) => void;
/**
 * `done` is given legacy ids, the key by which `patchListings` finds its rows, and not the
 * listings' string ids.
 */
type ApplyProduct = (
  done: Done,
  cancelled: () => void,
  listings: Listing[],
  autoApply: (isOn: boolean) => void,
) => void;
/**
 * Has no `cancelled` callback, so a caller must not wait to hear that the dealer backed out.
 */
type SwitchAutomaticProduct = (done: Done, listings: Listing[]) => void;

/**
 * Any field may be absent, and `listingBreakdown` has to be narrowed before it is read.
 */
export interface CotdQuote {
  requiredCredits?: number;
  totalCredits?: number;
  defaultExpiryDate?: string;
  listingBreakdown?: unknown;
}

/** The product flows of credit-package accounts. */
interface ListingActions {
  premiumListing: (done: Done, cancelled: () => void, listings: Listing[]) => void;
  featureListing: (done: Done, cancelled: () => void, listings: Listing[]) => void;
  refreshListing: (done: Done, cancelled: () => void, listings: Listing[]) => void;
}

/** The product flows of one-package accounts. */
interface OpsListingActions {
  opsPremiumListing: ApplyProduct;
  opsFeatureListing: ApplyProduct;
  opsRefreshListing: ApplyProduct;
  opsAutoRenewalListing: (
    done: Done,
    cancelled: () => void,
    listings: Listing[],
    isFromList?: boolean,
  ) => void;
  opsAutoPremiumListing: SwitchAutomaticProduct;
  opsAutoFeatureListing: SwitchAutomaticProduct;
  opsAutoRefreshListing: SwitchAutomaticProduct;
  /**
   * Here the caller hands over the booking step: the popup can call `book` with a quote and a
   * `booked` callback for `book` to report back through.
   */
  opsCotdPopup: (
    book: (quote: CotdQuote, booked: () => void) => void,
    listings: Listing[],
    skipsReload?: boolean,
  ) => void;
}

/**
 * `Partial` makes the compiler ask for a check before a flow is called. The object is new at each
 * call, so it does not serve as a stable effect dependency.
 */
export const useListingActions = (): Partial<ListingActions> => ({});
export const useOpsListingActions = (): Partial<OpsListingActions> => ({});

type Track = (
  pageType: string,
  pageGroup: string,
  listingIds: string[],
  status: string,
  parameters?: Record<string, string>,
) => void;

/** What dealers do with their listings, as the product analytics are told. */
interface ListingActionsTracker {
  trackPremiumListing: Track;
  trackFeaturedListing: Track;
  trackRefreshedListing: Track;
  trackAutoRenewalListing: Track;
  trackOpAutoVasListing: Track;
  trackOpAutoVasToggleListing: (
    pageType: string,
    pageGroup: string,
    listingIds: string[],
    isOn: boolean,
    parameters?: Record<string, string>,
  ) => void;
}

/**
 * A function without parameters fits both tracker signatures, because TypeScript lets a callback
 * ignore its arguments.
 */
const track = () => {};

/**
 * Unlike the flows above, these methods are all present, so callers use them without a check.
 */
export const useListingActionsTracker = (): ListingActionsTracker => ({
  trackPremiumListing: track,
  trackFeaturedListing: track,
  trackRefreshedListing: track,
  trackAutoRenewalListing: track,
  trackOpAutoVasListing: track,
  trackOpAutoVasToggleListing: track,
});

/** Whether the account has credits left for a product that the listing may have. */
export const useCredits = () => ({
  // The unused parameters keep the calls type-checked; the answer is `false` whatever is passed.
  isActive: (_isAllowed: boolean | undefined, _credit: CreditSlugValue, _status: ListingStatus | undefined) =>
    false,
});

/** The screen that books car-of-the-day days. */
export const isCotdBookingReady: boolean = false;

type Missing<Props> = ComponentType<Props> | undefined;

/**
 * The cast keeps the component type in the union. With a bare `undefined` the compiler would not
 * accept rendering it even behind a check, and that check is needed because React throws on an
 * undefined component.
 */
export const ListingMenu = undefined as Missing<{
  open: boolean;
  setOpen: (open: boolean) => void;
  listing: Listing;
}>;

/**
 * The text also serves as the React key, so it must not occur twice in one list.
 */
type Action = [text: TextKey, icon: IconName];

/** The actions under one side of a swiped row. */
export function ListingItemsSwipeActions({
  index,
  direction,
}: {
  index: number;
  direction: 'left' | 'right';
}) {
  const formatMessage = useFormatMessage();
  // The row may have left the list while it is still mounted; the index then finds nothing and the
  // component draws nothing.
  const listing = useListingByIndexSelector(index);
  if (!listing) return null;

  // Only a paused listing is offered `activate`; any other status, or none, gets `deactivate`.
  const pause: Action[] = [
    listing.status === 'paused' ? ['activate', 'done'] : ['deactivate', 'do-not-disturb'],
  ];
  const edit: Action[] = [
    ['edit', 'edit'],
    ['delete', 'delete'],
  ];
  // The sides swap with the writing direction. Left to right, `left` gives `true === false`, so it
  // shows `pause` and the right side shows `edit`; right to left, `left` gives `true === true` and
  // shows `edit`.
  return (
    <HStack h="$full">
      {((direction === 'left') === isRTL ? edit : pause).map(([text, icon]) => (
        <Center key={text} aria-disabled w="$20" bg="$grey100" space="xs">
          <Icon name={icon} size="md" color="$grey300" />
          <Text fontFamily="$heading" fontSize={12} color="$grey300">
            {formatMessage(text)}
          </Text>
        </Center>
      ))}
    </HStack>
  );
}

export function ListingFabWithPermission() {
  const formatMessage = useFormatMessage();
  const isSelecting = useListingSetActive();
  const mayAdd = checkPermission(useAllPermissions(), '*');
  // Stands below all the hooks, so that their number and order stay the same when select mode or
  // the permissions change.
  if (isSelecting || !mayAdd) return null;
  return (
    <Fab testID="add-listings" isDisabled opacity={1} bg="$grey300">
      <Icon name="add" size="md" color="$white" />
      <FabLabel ms="$1">{formatMessage('add_listing')}</FabLabel>
    </Fab>
  );
}

/**
 * The car-of-the-day entry must stay first: `VASActionSheet` drops it for rental agents by cutting
 * off index 0.
 */
const products: Action[] = [
  ['cotd_long', 'local-fire-department'],
  ['premium', 'star'],
  ['featured', 'trending-up'],
  ['refresh', 'refresh'],
];

/** Select mode's bar, and the products for what is selected. */
export function VASActionSheet({ listings, onCancel }: { listings: Listing[]; onCancel: () => void }) {
  const formatMessage = useFormatMessage();
  const dispatch = useAppDispatch();
  const isRentalAgent = useIsRentalAgentType();
  // The hook runs at each render although it stands in a condition. A hook added below this return
  // would be skipped outside of select mode and break React's order of hooks.
  if (!useListingSetActive()) return null;

  const selected = listings.filter(({ isSelected }) => isSelected).length;
  // With 2 of 3 selected a press selects all; with 3 of 3 it deselects. The action marks every row
  // in the store, so the count is right only if `listings` holds those same rows.
  const areAllSelected = selected === listings.length;
  const selectAll = () => dispatch(deselectOrSelectAll(areAllSelected ? 'deselect' : 'select'));
  if (!selected) {
    return (
      <HStack position="absolute" bottom="$4" alignSelf="center" bg="$white" borderRadius="$full" shadow="5">
        <Button variant="link" px="$5" testID="listings-selectallbar-cancel-action" onPress={onCancel}>
          <ButtonText>{formatMessage('cancel')}</ButtonText>
        </Button>
        <Button variant="link" px="$5" testID="listings-selectallbar-selectall-action" onPress={selectAll}>
          <ButtonText>{formatMessage('select_all')}</ButtonText>
        </Button>
      </HStack>
    );
  }
  // From the first marked row on, this sheet replaces the floating bar. Its checkbox ignores
  // touches so that the whole line takes the press, and it is ticked only when all rows are
  // selected.
  return (
    <VStack bg="$white" borderTopLeftRadius={16} borderTopRightRadius={16} shadow="7" pb="$2">
      <HStack alignItems="center" px="$4" py="$2">
        <PressableWithEffect
          flex={1}
          testID={`ad-bottomsheet-selectall-container-${selected}`}
          onPress={selectAll}
        >
          <HStack alignItems="center" space="sm" minH="$11">
            <Checkbox isChecked={areAllSelected} pointerEvents="none" />
            <Box>
              <Heading fontSize={14}>{formatMessage('select_all')}</Heading>
              <Text
                fontSize={12}
                color="$grey500"
              >{`${selected} ${formatMessage('listings_selected')}`}</Text>
            </Box>
          </HStack>
        </PressableWithEffect>
        <Button variant="link" testID="ad-bottomsheet-cancel-btn" onPress={onCancel}>
          <ButtonText>{formatMessage('cancel')}</ButtonText>
        </Button>
      </HStack>
      {products.slice(isRentalAgent ? 1 : 0).map(([text, icon]) => (
        <HStack key={text} aria-disabled alignItems="center" space="md" px="$4" h="$10">
          <Center w="$8" h="$8" borderRadius="$full" bg="$grey50">
            <Icon name={icon} size="sm" color="$grey200" />
          </Center>
          <Text color="$grey300">{formatMessage(text)}</Text>
        </HStack>
      ))}
    </VStack>
  );
}
