import { kindOf } from '@sellvane/platform/requests/RequestError';
import { useOnce } from '@sellvane/platform/requests/useOnce';
import { getSleeper } from '#/core/client';
import { ExceptionContexts, exceptionHandler } from '#/core/reporting';
import { useApiErrorHandler } from '#/core/requests';
import { useRoutes } from '#/core/routes';
import { useAppDispatch } from '#/core/state/hooks';
import { useShowToast } from '#/core/state/toastState';
import { ACCOUNT_TYPES, type AccountType } from '#/core/vocabulary';
import {
  fetchDealerDetails,
  updateCurrentAccountType,
  useAuctionSignIn,
  useMayBid,
  useTotalAccountCount,
} from '#/features/session';
import { auctionStep, nextStep, type Step } from './nextStep';

/** Takes the user on to the step that an account of the chosen kind needs next. */
export function useContinue() {
  const dispatch = useAppDispatch();
  const routes = useRoutes();
  const signInToAuctions = useAuctionSignIn();
  const showToast = useShowToast();
  const { handleError } = useApiErrorHandler();
  const mayBid = useMayBid();
  const worksForAgencies = useTotalAccountCount() > 0;

  const take = async ([way, screen]: Step) => {
    if (screen === 'AuctionTabs' && !(await signInToAuctions({ onlyIfMissing: true }))) return;
    if (routes.isInFront()) routes[way](screen);
  };

  const goOn = async (kind: AccountType) => {
    // An employee without the right to the agency's auctions opens no auction account for it either.
    if (kind === ACCOUNT_TYPES.AUCTION_ACCOUNT && !mayBid) return showToast('warning', 'not_allow_action');

    const details = await dispatch(fetchDealerDetails());
    if (fetchDealerDetails.fulfilled.match(details)) {
      const { accounts } = details.payload;
      dispatch(updateCurrentAccountType(kind));
      if (accounts.agent_profile_exists && !accounts.auto_agent?.document_status?.remaining)
        showToast('error', 'generic_error');
      return take(nextStep(accounts, kind));
    }

    // A right that is missing here signs nobody out.
    if (kindOf(details.error) === 'permissionsChanged') return showToast('error', 'generic_error');
    const sleeper = getSleeper(details.error);
    if (!sleeper) return handleError(details.error);
    if (kind === ACCOUNT_TYPES.AUCTION_ACCOUNT) return take(auctionStep(sleeper.auction));
    // One sleeping agency keeps nobody from the others.
    if (worksForAgencies) routes.open('AccountSelection', { setAccountPref: true });
    else routes.open('HibernatedUserScreen');
  };

  const [submit, isContinuing] = useOnce((kind: AccountType) =>
    goOn(kind).catch((error: unknown) => {
      exceptionHandler(ExceptionContexts.GET_USER_DETAILS_AUCTION_FLOW, error);
      showToast('error', 'generic_error');
    }),
  );

  return { submit, isContinuing };
}
