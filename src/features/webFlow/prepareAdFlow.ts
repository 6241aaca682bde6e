import { translate } from '#/core/texts';
import { updateWebviewState, type WebviewState } from './webviewState';

type AdFlow = Pick<
  WebviewState,
  'webviewUrl' | 'lastBackUrl' | 'closingCondition' | 'successScreen' | 'isDetailPage'
>;

/** Readies the web screen for the site's form of an ad, which is not left without a question. */
export const prepareAdFlow = (flow: AdFlow) =>
  updateWebviewState({
    ...flow,
    checkOnLoadType: 'start',
    pageTitle: translate('place_an_ad'),
    isPreventBack: true,
    takesPictures: true,
  });
