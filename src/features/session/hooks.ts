import { useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { getUserDetails } from '#/core/client';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { useAppSelector } from '#/core/state/hooks';
import { AGENT_ACCOUNT_TYPE, DOCUMENTS } from '#/core/vocabulary';
import { mayBidFor } from './permissions';
import type { UserAccountsInfo } from './types';
import { sortRemainingDocuments } from './userInfoState';

const useAccounts = <Value>(select: (accounts: UserAccountsInfo | undefined) => Value) =>
  useAppSelector(state => select(state.authState.userInfo?.info.accounts));

export const useIsUserLoggedIn = () => useAppSelector(state => state.authState.isLoggedIn);
export const useIsAutoAgent = () => useAppSelector(state => state.authState.isAutoAgent);
export const useAllPermissions = () => useAppSelector(state => state.authState.currentPermissions);
export const useAgentType = () => useAppSelector(state => state.authState.agentType);
export const useIsRentalAgentType = () => useAgentType() === AGENT_ACCOUNT_TYPE.RENTAL;
export const useIsSalesAgentType = () => useAgentType() === AGENT_ACCOUNT_TYPE.SALES;
export const usePackageInfo = () => useAppSelector(state => state.authState.packageInfo);
export const useIsOnePackageUser = () =>
  useAppSelector(state => state.authState.packageInfo.migrated_to_onepackage);
export const useUserInfo = () => useAppSelector(state => state.authState.userInfo);
export const useUserInfoLoading = () => useAppSelector(state => state.authState.dealerInfoloader);
export const useAssociatedAccounts = () => useAppSelector(state => state.authState.empAssociatedAccounts);
/** How many agencies the user works for. A list that does not say how long it is has at least what was loaded. */
export const useTotalAccountCount = () =>
  useAppSelector(({ authState }) =>
    Math.max(authState.totalAccounts, authState.empAssociatedAccounts.length),
  );
export const useCurrentSelectedAccount = () => useAppSelector(state => state.authState.currentAccount);
/** Whether to offer the auctions. What opens them asks once more: see `useAuctionSignIn`. */
export const useMayBid = () => mayBidFor(useCurrentSelectedAccount());

export const useDealerInfo = () =>
  useAccounts(accounts => accounts?.auto_agent ?? accounts?.rental_agent ?? undefined);
export const useUserAgentType = () => useAccounts(accounts => accounts?.auto_agent?.agent_type);
/** Nothing for a dealer without one, though the back end may send an empty record for it. */
export const auctionProfileOf = ({ auction_profile: profile }: UserAccountsInfo = {}) =>
  profile?.id ? profile : undefined;
export const useUserInfoAuctionProfile = () => useAccounts(auctionProfileOf);
export const useAccountManagerInformation = () =>
  useAccounts(accounts => accounts?.auto_agent?.representative);

export function useUploadedDocumentsStatus() {
  const uploaded = useAccounts(accounts => accounts?.auto_agent?.document_status?.uploaded);
  const isUploaded = (document: string) => uploaded?.[document]?.status === 'uploaded';
  return {
    isEmiratesIdFrontUploaded: isUploaded(DOCUMENTS.EF),
    isEmiratesIdBackUploaded: isUploaded(DOCUMENTS.EB),
    isTradeLicenseUploaded: isUploaded(DOCUMENTS.TL),
  };
}

/** The documents still missing, in the order in which they are asked for. */
export const useRemainingDocuments = () =>
  useAppSelector(
    state =>
      [...(state.authState.userInfo?.info.accounts.auto_agent?.document_status?.remaining ?? [])].sort(
        sortRemainingDocuments,
      ),
    shallowEqual,
  );

/** Who is signed in. The e-mail of `useDealerInfo` is the agency's, also for its employees. */
export function useOwnEmail() {
  const [email, setEmail] = useState<string>();
  useEffect(() => {
    getUserDetails().then(
      claims => setEmail(claims?.user_data?.email),
      reportAs(ExceptionContexts.GET_USERINFO_DELETE_ACCOUNT),
    );
  }, []);
  return email;
}

export const useUserAccounts = () => useAppSelector(state => state.userInfoState.accounts);
export const useCurrentAccountType = () => useAppSelector(state => state.userInfoState.currentAccountType);
