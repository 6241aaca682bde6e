import { getAuctionDetails, getReportDataForAuctionDetail } from '../../Api/auctions';
import { BidSheets } from '../../Bidding/BidSheets';
import { CurrentOfferStateView } from '../../Bidding/CurrentOfferStateView';
import { useLiveAuction } from '../../Bidding/useLiveAuction';
import { getFirstForListings } from '../../Helpers/pictures';
import { useAuctionQuery } from '../../Requests/useAuctionQuery';
import { useIsSigningOn } from '../../Session/useIsSigningOn';
import { useAuctionUser } from '../../State/useAuctionSelector';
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
import { useMarkAlertRead } from '../../Requests/useMarkAlertRead';

const QUIET = { isQuiet: true };

/** One auction: the car, how the bidding stands, and the inspection report. */
export function OfferDetail() {
  const params = useDetailParams();
  const user = useAuctionUser();
  const isSigningOn = useIsSigningOn();
  const { auctionId, isPreferred, allOffers, notificationDetail, comingFromNotification } = params;
  const load = <Data,>(call: (id: number) => Promise<Data>) =>
    auctionId ? () => call(auctionId) : undefined;
  const light = useAuctionQuery(['light', auctionId], load(getAuctionDetails), QUIET);
  const report = useAuctionQuery(['report', auctionId], load(getReportDataForAuctionDetail), QUIET);
  const auction = light.data;
  const { live, isAbsent, hasFailed, retry } = useLiveAuction(auctionId, {
    admin_fee: auction?.admin_fee,
    isPreferred,
  });
  useMarkAlertRead(comingFromNotification ? params.notificationId : undefined);

  const inventory = live?.cardState.inventory;
  const customGoBack = useLeave(inventory ?? auction?.inventory);
  const imageUrl = params.imageUrl ?? (light.isError ? getFirstForListings({ inventory }) : undefined);
  const awaitsPictures = !imageUrl && light.isPending;

  if (params.noAuction || !auctionId || (isAbsent && light.isError))
    return <AuctionDetailNoView reason="No_Auction_Found" />;
  if (!user && !isSigningOn) return <AuctionDetailNoView reason="Errors.somethingWrong" />;

  return (
    <ScreenFrame testID="auction-detail" edges={['top', 'bottom']}>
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
        <CarNameAndLocation fromRoute={params.inventory} fromRecord={inventory ?? auction?.inventory} />
        {live && <CurrentOfferStateView live={live} />}
        {hasFailed ? <LoadFailure isCompact onRetry={retry} /> : !live && !isAbsent && <OfferCardShimmer />}
        {report.isPending && <ReportShimmer />}
      </DetailPage>
      {live && <BidSheets live={live} />}
    </ScreenFrame>
  );
}
