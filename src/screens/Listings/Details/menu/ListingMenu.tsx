/*
 * Draws the sheet with the actions for one listing and starts the one that is chosen. menuEntries
 * decides what is listed and what can be pressed, from the listing, the user's rights, the package
 * and whether a day is free. A tap goes through choose, which closes the sheet and then calls the
 * handler of that action; some handlers give their work to onceClosed instead of starting it
 * directly.
 */
import { useOnceClosed } from '@sellvane/platform/overlay/useOnceClosed';
import { Bottomsheet } from '#/components/Bottomsheet';
import { EVENTS } from '#/core/analytics';
import { shortTitle } from '#/core/format';
import { useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import { type Listing, useCurrentListingSelector } from '#/features/listings';
import { useCredits, useListingRights } from '#/features/products/availability';
import { useBookCotd } from '#/features/products/cotd/useBookCotd';
import { useFreeDay } from '#/features/products/cotd/useFreeDay';
import { useApplyProduct } from '#/features/products/useApplyProduct';
import { useIsOnePackageUser, useIsRentalAgentType, usePackageInfo } from '#/features/session';
import { useManageListing } from '../../actions/useManageListing';
import { type MenuAction, menuEntries } from './menuEntries';
import { MenuEntry } from './MenuEntry';

interface ListingMenuProps {
  open: boolean;
  setOpen: (open: boolean) => void;
  listing: Listing;
}

/** Everything that can be done with a listing. */
export function ListingMenu({ open, setOpen, listing }: ListingMenuProps) {
  const routes = useRoutes();
  const isOnePackageUser = useIsOnePackageUser();
  const applyProduct = useApplyProduct(EVENTS.PAGE_TYPE_LISTINGS_DETAIL);
  const bookCotd = useBookCotd('DPV');
  const { edit, remove, pause, unpause } = useManageListing(listing, EVENTS.PAGE_TYPE_LISTINGS_DETAIL);
  const onceClosed = useOnceClosed();
  const isRental = useIsRentalAgentType();
  const { isVASActive } = useCredits();
  const hasDetails = useCurrentListingSelector() !== null;
  // Looking for a free day makes sense only if all of this holds: the current listing is there,
  // the agent is not a rental one and the credits cover the product.
  const mayBeCotd = hasDetails && !isRental && isVASActive('cotd', [listing]);
  // The hook has to run on every render, so the condition sits in its argument: undefined stands
  // for a listing that is out of the question.
  const { hasFreeDay } = useFreeDay(mayBeCotd ? listing : undefined, { isQuiet: true });
  // The copy puts hasFreeDay over the listing's own can_be_cotd, so without a free day the cotd
  // entry is disabled.
  const entries = menuEntries(
    { ...listing, can_be_cotd: hasFreeDay },
    { rights: useListingRights(), packageInfo: usePackageInfo(), isRental },
  );

  const gotoLeadsSepecific = () =>
    routes.open('ListingSpecificLeads', {
      listing_id: listing.legacy_id,
      listing_title: shortTitle(listing.title),
    });

  // The Record type demands a handler for each MenuAction, so a new action does not compile until
  // it has one here.
  const handlers: Record<MenuAction, () => void> = {
    cotd: () => (isOnePackageUser ? bookCotd(listing) : onceClosed(() => bookCotd(listing))),
    premium: () => applyProduct('premium', [listing]),
    featured: () => applyProduct('featured', [listing]),
    refresh: () => applyProduct('refresh', [listing]),
    leads: () => onceClosed(gotoLeadsSepecific),
    activate: unpause,
    deactivate: pause,
    edit: () => onceClosed(edit),
    // The callback goes back only while this page is in front; otherwise goBack would take away a
    // page that has come over it.
    delete: () => remove(() => routes.isInFront() && routes.goBack()),
  };

  const choose = (action: MenuAction) => {
    // A sheet on its way out still takes taps.
    if (!open) return;
    // Comes before the handler, so that the sheet is already told to close when onceClosed is
    // called.
    setOpen(false);
    handlers[action]();
  };

  return (
    <Bottomsheet
      open={open}
      onClose={() => setOpen(false)}
      title={translate('options')}
      isScrollView
      containerPt={2}
      contentProps={{ px: '$0' }}
    >
      {entries.map(entry => (
        <MenuEntry key={entry.action} {...entry} onPress={() => choose(entry.action)} />
      ))}
    </Bottomsheet>
  );
}
