/*
 * Lists the destinations of the More tab and ties each row to what its press does. Most rows
 * change the route inside the app, while the terms are opened through `openOutside`. Invoices and
 * preferences send their tracking call before they navigate. The user record from the state feeds
 * the invoices event and decides whether the dealer banner follows the rows.
 */
import { useNavigation } from '@react-navigation/native';
import { isRTL } from '@sellvane/platform/mirror';
import { auctionMoreTabEvents } from '../../Analytics/eventParams';
import { QJA_ViEW_INVOICES } from '../../Analytics/events';
import { triggerEvent } from '../../Analytics/triggerEvent';
import { IC_INVOICES, IC_NEGOTAIONS, IC_PREFERENCES, IC_PROFILE_ROUND, IC_TERM } from '../../Assets/Images';
import { getTermsAndConditionsUrl } from '../../Config/tenants';
import {
  INOVICE_SCREEN,
  NEGOTIATIONS_SCREEN,
  PREFERENCES_LISTING,
  PROFILE_DETAIL_SCREEN,
} from '../../Constants/RouteNames';
import { openOutside } from '../../Helpers/links';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import { useTrackPreferencesView } from '../../Preferences/useTrackPreferencesView';
import { useAuctionUser } from '../../State/hooks';
import { translate } from '../../Translations/translate';
import type { UploadFile } from '../../Uploads/UploadFile';
import { IconTextButton } from './IconTextButton';
import { SwitchBanner } from './SwitchBanner';

/** The menu. `userImage` is the avatar that was just picked, for the profile to show. */
export function ProfileOptions({ userImage }: { userImage: UploadFile[] }) {
  const navigation = useNavigation();
  const user = useAuctionUser();
  // The hook is called here and gives back a function, because a press handler may not call hooks
  // itself.
  const trackPreferencesView = useTrackPreferencesView();

  const openInvoices = () => {
    // The event name goes in twice: as the event itself and as an input to the parameters built
    // from the user.
    triggerEvent(QJA_ViEW_INVOICES, auctionMoreTabEvents(user, QJA_ViEW_INVOICES, 'Invoices'));
    navigateUsingHook(navigation, INOVICE_SCREEN);
  };

  const openPreferences = () => {
    trackPreferencesView();
    navigateUsingHook(navigation, PREFERENCES_LISTING);
  };

  // The address of the terms is worked out at the press, not at render. The preferences row passes
  // its own `iconStyle`, so it gets no default tint. While there is no user, the optional chain
  // ends in undefined and the banner is left out.
  return (
    <>
      <IconTextButton
        testID="more-profile"
        title={translate('Headers.profile')}
        icon={IC_PROFILE_ROUND}
        onPress={() => navigateUsingHook(navigation, PROFILE_DETAIL_SCREEN, { userImage })}
      />
      <IconTextButton
        testID="more-invoices"
        title={translate('Headers.invoices')}
        icon={IC_INVOICES}
        onPress={openInvoices}
      />
      <IconTextButton
        testID="more-negotiations"
        title={translate('Headers.negotiations')}
        icon={IC_NEGOTAIONS}
        onPress={() => navigateUsingHook(navigation, NEGOTIATIONS_SCREEN)}
      />
      <IconTextButton
        testID="more-preferences"
        title={translate('Headers.preferences')}
        icon={IC_PREFERENCES}
        iconStyle={{ size: 22 }}
        onPress={openPreferences}
      />
      <IconTextButton
        testID="more-terms"
        title={translate('Headers.termConditions')}
        icon={IC_TERM}
        onPress={() => openOutside(getTermsAndConditionsUrl(isRTL))}
      />
      {user?.auction_user_profile?.classified ? <SwitchBanner /> : null}
    </>
  );
}
