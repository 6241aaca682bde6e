import {
  BACK_URL_3_POSTRIX_PAA,
  BACK_URL_4_NEW_VIN,
  BACK_URL_5_PAA_CATEGORY,
  CLOSING_URL_2_COMPLETE,
  PAA_REG_URL,
} from '#/core/addresses';
import { useAppDispatch } from '#/core/state/hooks';
import { listingsFromTop } from '#/features/listings';
import { prepareAdFlow } from '#/features/webFlow/prepareAdFlow';

/** Readies the web screen for a new ad. The caller then opens it. The city only counts while none is stored. */
export function usePlaceAnAd() {
  const dispatch = useAppDispatch();

  return async function prepare(city?: string) {
    dispatch(
      prepareAdFlow({
        webviewUrl: await PAA_REG_URL(city),
        lastBackUrl: [BACK_URL_4_NEW_VIN, BACK_URL_3_POSTRIX_PAA, BACK_URL_5_PAA_CATEGORY],
        closingCondition: [CLOSING_URL_2_COMPLETE],
        successScreen: [{ screen: 'ListingsScreen', params: listingsFromTop() }, { screen: 'ListingPAA' }],
      }),
    );
  };
}
