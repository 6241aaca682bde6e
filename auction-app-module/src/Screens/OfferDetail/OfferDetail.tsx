/*
 * Joins three sources into one screen: the route's parameters, two requests (details and report),
 * and the live state of the auction. The details request also feeds `useLiveAuction`, and each
 * block below draws as soon as its own source has something, with a shimmer or a failure notice
 * until then. `DetailPage` receives the pieces and does the scrolling; the bid sheets lie beside
 * it and exist only with live data.
 */
import { getAuctionDetails, getReportDataForAuctionDetail } from '../../Api/auctions';
import { BidSheets } from '../../Bidding/BidSheets';
import { CurrentOfferStateView } from '../../Bidding/CurrentOfferStateView';
import { useLiveAuction } from '../../Bidding/useLiveAuction';
import { getFirstForListings } from '../../Helpers/pictures';
import { useAuctionQuery } from '../../Requests/useAuctionQuery';
import { useMarkAlertRead } from '../../Requests/useMarkAlertRead';
import { BackButtonOnImages } from '../../Widgets/BackButtonOnImages';
import { LoadFailure } from '../../Widgets/LoadFailure';
import { ScreenFrame } from '../../Widgets/ScreenFrame';
import { AuctionDetailNoView } from './AuctionDetailNoView';
import { CarNameAndLocation } from './CarNameAndLocation';
import { DetailPage } from './DetailPage';
import { DetailPageImageCarousal } from './DetailPageImageCarousal';
import { OfferCardShimmer, OfferDetailShimmer, ReportShimmer } from './placeholders';
import { useDetailParams } from './useDetailParams';
import { useLeave } from './useLeave';

/** One auction: the car, how the bidding stands, and the inspection report. */
export function OfferDetail() {
  const params = useDetailParams();
  const { auctionId, isPreferred, allOffers, notificationDetail, comingFromNotification } = params;
  // Without an ID this yields undefined instead of a function, so no call is ever made with a
  // missing ID. An ID of 0 counts as missing too.
  const load = <Data,>(call: (id: number) => Promise<Data>) =>
    auctionId ? () => call(auctionId) : undefined;
  // The ID is part of both keys, which keeps the answers of different auctions apart.
  const light = useAuctionQuery(['light', auctionId], load(getAuctionDetails));
  const report = useAuctionQuery(['report', auctionId], load(getReportDataForAuctionDetail));
  const auction = light.data;
  const { live, isAbsent, hasFailed } = useLiveAuction(auctionId, { answered: auction, isPreferred });
  // The alert is passed on only if the user came from a notification; a `notificationId` alone is
  // not enough.
  useMarkAlertRead(comingFromNotification ? params.notificationId : undefined);

  const inventory = live?.cardState.inventory;
  const customGoBack = useLeave(inventory ?? auction?.inventory);
  // The opener's picture comes first. The live inventory serves as a source only after the details
  // request has failed, because until then the auction's own pictures may still come.
  const imageUrl = params.imageUrl ?? (light.hasFailed ? getFirstForListings({ inventory }) : undefined);
  // With a picture from the route the carousel appears at once, even while the details are
  // loading.
  const awaitsPictures = !imageUrl && light.isLoading;

  // Has to stay below the hooks, which must run in the same number on each render. Being absent
  // from the live data is not sufficient by itself: the details may still arrive, so their failure
  // is required as well.
  if (params.noAuction || !auctionId || (isAbsent && light.hasFailed)) return <AuctionDetailNoView />;

  const shownBefore = params.inventory;
  // True once any source can describe the car. A failure notice then takes its compact form, since
  // it shares the page with real content.
  const isKnown = Boolean(live ?? auction ?? shownBefore);

  // The page is keyed by the auction's ID, so a change of auction mounts a new one, with scroll
  // offset and measured heights starting afresh.
  return (
    <ScreenFrame isLive testID="auction-detail" edges={['top', 'bottom']}>
      <DetailPage
        key={auctionId}
        top={
          <>
            {awaitsPictures ? (
              <OfferDetailShimmer />
            ) : (
              <DetailPageImageCarousal auction={auction} imageUrl={imageUrl} isPreferred={isPreferred} />
            )}
            <BackButtonOnImages
              onPress={() =>
                customGoBack(
                  // An alert's auction leads back to the alerts, but to the home while it waits for its pictures.
                  awaitsPictures ? allOffers && !notificationDetail : allOffers || comingFromNotification,
                )
              }
            />
          </>
        }
        reportData={report.data}
        car={inventory?.inventoriable}
        onBack={() => customGoBack(comingFromNotification)}
        footer={live && <CurrentOfferStateView live={live} stickyView />}
      >
        {(isKnown || light.isLoading) && (
          <CarNameAndLocation fromRoute={shownBefore} fromRecord={inventory ?? auction?.inventory} />
        )}
        {live ? <CurrentOfferStateView live={live} /> : !isAbsent && !hasFailed && <OfferCardShimmer />}
        {(hasFailed || light.hasFailed || report.hasFailed) && <LoadFailure isCompact={isKnown} />}
        {report.isLoading && <ReportShimmer />}
      </DetailPage>
      {live && <BidSheets live={live} />}
    </ScreenFrame>
  );
}
