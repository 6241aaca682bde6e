import { isWeb } from '@sellvane/platform/device';
import { useOnce } from '@sellvane/platform/requests/useOnce';
import { Icon } from '#/components/Icon';
import { Fab, FabLabel } from '#/components/kit';
import { getDomainBaseUrl, PAA_ADD_LISTING } from '#/core/addresses';
import { openSiteForm } from '#/core/links';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { useRoutes } from '#/core/routes';
import { getSelectedCity } from '#/core/storage';
import { translate } from '#/core/texts';
import { useListingSetActive } from '#/features/listings';
import { usePlaceAnAd } from '#/features/placeAnAd/usePlaceAnAd';
import { useListingRights } from '#/features/products/availability';
import { trackListingsPage } from './trackListingsPage';

export function ListingFabWithPermission() {
  const isSelecting = useListingSetActive();
  const { mayWrite } = useListingRights();
  return mayWrite && !isSelecting ? <AddListingFab /> : null;
}

function AddListingFab() {
  const { open } = useRoutes();
  const prepare = usePlaceAnAd();

  const [press, isPreparing] = useOnce(async () => {
    trackListingsPage('EVENT_NAME_ADD_LISTING');
    // A browser has a session of its own with the site.
    if (isWeb)
      await openSiteForm(await getDomainBaseUrl(PAA_ADD_LISTING()), ExceptionContexts.START_PAA_EXCEPTION);
    else if (!getSelectedCity()) open('SelectCity');
    else await prepare().then(() => open('Webview'), reportAs(ExceptionContexts.PAA_REG_URL_EXCEPTION));
  });

  return (
    <Fab testID="add-listings" px="$4" isDisabled={isPreparing} onPress={() => void press()}>
      <Icon name="add" size="md" color="$white" />
      <FabLabel ms="$1" fontFamily="$heading" lineHeight={24}>
        {translate('add_listing')}
      </FabLabel>
    </Fab>
  );
}
