/*
 * Finds which negotiation the route names and draws its thread from what useNegotiation loads and
 * follows live. The outer component only settles the id; the inner one shows a single view, where
 * facts go first, then loading, then a failed load, then an empty result.
 */
import { wholeNumber } from '@sellvane/platform/readers';
import type { NEGOTIATIONS_DETATL_SCREEN } from '../../Constants/RouteNames';
import { useParams } from '../../Navigation/params';
import { Colors } from '../../Theme/Colors';
import { translate } from '../../Translations/translate';
import { CustomHeader } from '../../Widgets/CustomHeader';
import { LoadFailure } from '../../Widgets/LoadFailure';
import { RenderNoResultView } from '../../Widgets/NoResults';
import { ScreenFrame } from '../../Widgets/ScreenFrame';
import { NegotiationDetailShimmer } from './NegotiationDetailShimmer';
import { Thread } from './Thread';
import { useNegotiation } from './useNegotiation';

/** One negotiation, as a chat of offers. */
export function NegotiationDetailScreen() {
  const { negotiationId, data } = useParams<typeof NEGOTIATIONS_DETATL_SCREEN>();
  // The list and the alerts hand over a record in data, of which only the id is used here. With ||
  // an empty or zero negotiationId gives way to it too.
  const id = wholeNumber(negotiationId || data?.id);
  // A push may bring another negotiation to the open screen: nothing of the former one may stay.
  return <Negotiation key={id} id={id} />;
}

function Negotiation({ id }: { id: number | undefined }) {
  // What remains in thread (isDeaf, acceptedStatusId and lookAgain) goes on to Thread as it is.
  const { isLoading, hasFailed, facts, ...thread } = useNegotiation(id);
  return (
    <ScreenFrame
      isLive
      testID="negotiation-thread"
      background={facts || isLoading ? Colors.white : Colors.calenderEmptyColor}
    >
      <CustomHeader title={translate('Headers.negotiation')} />
      {facts ? (
        <Thread facts={facts} {...thread} />
      ) : isLoading ? (
        <NegotiationDetailShimmer />
      ) : hasFailed ? (
        <LoadFailure />
      ) : (
        <RenderNoResultView subTitle={translate('Errors.general')} />
      )}
    </ScreenFrame>
  );
}
