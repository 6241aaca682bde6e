import {
  BACK_URL_3_POSTRIX_PAA,
  BACK_URL_4_NEW_VIN,
  BACK_URL_5_PAA_CATEGORY,
  CLOSING_URL_2_COMPLETE,
  PAA_REG_URL,
} from '#/core/addresses';
import type { ParamsOf } from '#/core/routes';
import { useAppDispatch } from '#/core/state/hooks';
import { transformToParams, useListingsFiltersSelector } from '#/features/listings';
import { prepareAdFlow } from '#/features/webFlow/prepareAdFlow';

interface Placing {
  /** Only counts while none is stored. */
  city?: string;
  /** What the list shows under the success screen; else what it shows now. */
  listAfter?: ParamsOf<'ListingsScreen'>;
}

/** Readies the web screen for a new ad. The caller then opens it. */
export function usePlaceAnAd() {
  const dispatch = useAppDispatch();
  const list = transformToParams(useListingsFiltersSelector());

  return async function prepare({ city, listAfter }: Placing) {
    dispatch(
      prepareAdFlow({
        webviewUrl: await PAA_REG_URL(city),
        lastBackUrl: [BACK_URL_4_NEW_VIN, BACK_URL_3_POSTRIX_PAA, BACK_URL_5_PAA_CATEGORY],
        closingCondition: [CLOSING_URL_2_COMPLETE],
        exitScreen: [{ screen: 'ListingsScreen', params: list }],
        successScreen: [{ screen: 'ListingsScreen', params: listAfter ?? list }, { screen: 'ListingPAA' }],
      }),
    );
  };
}
