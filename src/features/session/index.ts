export {
  authState,
  setAllEmpAccounts,
  setAuctionPermissions,
  setIsAutoAgent,
  setIsRentalAgent,
  updateAuthState,
  setCurrentAccountAsync,
} from './authState';
export { fetchAccounts, PAGE_SIZE } from './accountsApi';
export { auctionSetupScreen } from './auctionSetupScreen';
export { fetchDealerDetails, fetchDealerInfo, useRefreshDetails, useWithDetails } from './fetchDealerDetails';
export * from './hooks';
export { isStaffEmail, PermissionCodename, rightsOf } from './permissions';
export type * from './types';
export {
  getUserAccounts,
  resetUserInfoState,
  setUserAccounts,
  updateCurrentAccountType,
  userInfoState,
} from './userInfoState';
export { useAuctionSignIn } from './useAuctionSignIn';
export { useEnterSession } from './useEnterSession';
export { useRefreshRights, useRefreshRightsOnReturn } from './useRefreshRights';
export { useTrackedLogout } from './useTrackedLogout';
