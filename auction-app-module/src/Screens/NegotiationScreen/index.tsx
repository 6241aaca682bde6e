/*
 * Lists the bidder's negotiations page by page and opens the one that is tapped. useUserPages
 * holds the rows and passes them to CardList. The detail screen reports through negotiationSeen
 * once it knows a status and again when that changes, and the matching row is patched in place,
 * without loading the list again. Loaded pages and taps are both tracked.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { negotiationListingEvents } from '../../Analytics/eventParams';
import {
  NEGOTIATIONS_LISTING,
  QJA_NEGOTIATIONS_CHAT,
  QJA_NEGOTIATIONS_LISTING,
} from '../../Analytics/events';
import { triggerEvent } from '../../Analytics/triggerEvent';
import { getNegotiationsListing } from '../../Api/negotiations';
import { NEGOTIATIONS_DETATL_SCREEN } from '../../Constants/RouteNames';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import type { Negotiation } from '../../Records/Negotiation';
import { useUserPages } from '../../Requests/useUserPages';
import { useAuctionUser } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { translate } from '../../Translations/translate';
import { CardSeparator } from '../../Widgets/Card';
import { CardList } from '../../Widgets/CardList';
import { CustomHeader } from '../../Widgets/CustomHeader';
import { NegotiationCard } from '../../Widgets/NegotiationCard';
import { NegotiationShimmer } from '../../Widgets/NegotiationShimmer';
import { RenderNoResultView } from '../../Widgets/NoResults';
import { ScreenFrame } from '../../Widgets/ScreenFrame';
import { negotiationSeen } from './negotiationSeen';

/**
 * Both events go out as a 'tap' in the listing section, the one for a loaded page included.
 */
const track = (event: string, details: object) =>
  triggerEvent(event, negotiationListingEvents(NEGOTIATIONS_LISTING, 'tap', NEGOTIATIONS_LISTING, details));

/** All negotiations of the bidder, as the back office lists them. */
export function NegotiationScreen() {
  const navigation = useNavigation();
  const userId = useAuctionUser()?.id;
  const { changeRows, ...negotiations } = useUserPages(async (user, page) => {
    // Tracking comes after the answer, so a failed request counts nothing. The number is that of
    // this page alone: a second page of 10 rows reports 10, not 20.
    const answer = await getNegotiationsListing(user.id, page);
    track(QJA_NEGOTIATIONS_LISTING, { countOfCars: answer.rows.length });
    return answer;
  });

  // Only the status is taken over; the rest of the row stays as the listing gave it. A negotiation
  // that is not among the loaded rows changes nothing and is not added. As an effect event it uses
  // the latest changeRows although the subscription is made once.
  const show = useEffectEvent(({ id, status }: Negotiation) =>
    changeRows(rows => rows.map(row => (row.id === id ? { ...row, status } : row))),
  );
  // What subscribe returns becomes the clean-up of the effect.
  useEffect(() => negotiationSeen.subscribe(seen => show(seen)), []);

  const open = (negotiation: Negotiation) => {
    track(QJA_NEGOTIATIONS_CHAT, { userId, carMakeModelAndVariant: negotiation.inventory?.full_title });
    navigateUsingHook(navigation, NEGOTIATIONS_DETATL_SCREEN, { data: negotiation });
  };

  return (
    <ScreenFrame isWide testID="negotiation-list" background={Colors.calenderEmptyColor}>
      <CustomHeader title={translate('Headers.negotiations')} />
      <CardSeparator />
      <CardList
        {...negotiations}
        renderItem={({ item }) => <NegotiationCard negotiation={item} onCardPress={() => open(item)} />}
        onEndReachedThreshold={0.3}
        loader={<NegotiationShimmer />}
        empty={<RenderNoResultView subTitle={translate('Common.noDataFoundNegotiations')} />}
      />
    </ScreenFrame>
  );
}
