/*
 * Edits a copy of the filters in a form and sends nothing back until they are applied. The route's
 * parameters fill the form, each field is drawn according to its type, and applying navigates to
 * the auction screen with the finished values. Both reset and apply send an event.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { auctionFilterEvents } from '../Analytics/eventParams';
import { QJA_APPLY_FILTER, QJA_RESET } from '../Analytics/events';
import { triggerEvent } from '../Analytics/triggerEvent';
import { AUCTION_SCREEN, type MAIN_FILTERS_SCREEN } from '../Constants/RouteNames';
import { resetFilters } from '../Filters/filterRules';
import { RenderFilterAccordingToType } from '../Filters/RenderFilterAccordingToType';
import { useFilterForm } from '../Filters/useFilterForm';
import { navigateUsingHook } from '../Navigation/navigateUsingHook';
import { useParams } from '../Navigation/params';
import { useAuctionUser } from '../State/hooks';
import { translate } from '../Translations/translate';
import { Button } from '../Widgets/Button';
import { CustomHeader } from '../Widgets/CustomHeader';
import { BottomBar, FormScroll } from '../Widgets/Inputs/FormScroll';
import { ScreenFrame } from '../Widgets/ScreenFrame';

/** Shows the form that it is opened with, and hands it to the home when it is applied. */
export function MainFiltersScreen() {
  const navigation = useNavigation();
  const user = useAuctionUser();
  // Keeps the parameters of the first render, so later ones do not disturb a form that is being
  // filled in.
  const [{ filters, title }] = useState(useParams<typeof MAIN_FILTERS_SCREEN>());
  const form = useFilterForm(filters ?? {});
  // Stays true once set, even if filters are chosen again before applying.
  const [fromReset, setFromReset] = useState(false);

  // The event goes first, so it carries the values that are about to be cleared. Resetting changes
  // the form alone: the auction screen learns of it on applying.
  const reset = () => {
    if (!filters) return;
    triggerEvent(QJA_RESET, auctionFilterEvents(user, QJA_RESET, form.values));
    form.replace(resetFilters(form.values));
    setFromReset(true);
  };
  // The event and the navigation share the one result of finish, so both tell of the same values.
  const apply = () => {
    const values = form.finish();
    triggerEvent(QJA_APPLY_FILTER, auctionFilterEvents(user, QJA_APPLY_FILTER, values));
    navigateUsingHook(navigation, AUCTION_SCREEN, { filters: values, title, initialIndex: 1, fromReset });
  };

  // Opened without filters, the screen shows its header alone, and the reset in it does nothing.
  return (
    <ScreenFrame testID="auction-filters">
      <CustomHeader
        title={translate('FilterScreen.filterScreen')}
        menuText={translate('Reset')}
        menuTextClick={reset}
      />
      {filters ? (
        <FormScroll
          footer={
            <BottomBar>
              <Button testID="apply-filters" onPress={apply}>
                {translate('FilterScreen.applyFilters')}
              </Button>
            </BottomBar>
          }
        >
          {Object.values(form.values).map(field => (
            <RenderFilterAccordingToType key={field.key} item={field} form={form} />
          ))}
        </FormScroll>
      ) : null}
    </ScreenFrame>
  );
}
