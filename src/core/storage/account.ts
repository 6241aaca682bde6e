import type { AgentAccount, DealerInfo, UserDetails } from './records';
import {
  getCurrentAccountWithPermission,
  readUserDetails,
  writeSeparateAccount,
  writeUserDetails,
} from './table';
import { renewSessionMark } from './tokens';

const addToUserDetails = (entry: UserDetails) => writeUserDetails({ ...readUserDetails(), ...entry });

/** The account that the session acts for; an empty record when none was chosen. */
export function getCurrentAccount() {
  const account = readUserDetails().current_account_with_permissions;
  return account?.agent_user_id ? account : getCurrentAccountWithPermission();
}

/** The id of the account that the session acts for, if one was chosen. */
export const getAccountId = () => getCurrentAccount().agent_user_id;

/** The id of the account that requests act for. An account that only the separate copy knows is put back in its place. */
export function getRequestAccountId() {
  const account = getCurrentAccount();
  const isInPlace = readUserDetails().current_account_with_permissions?.agent_user_id;
  if (account.agent_user_id && !isInPlace) writeAccount(account);
  return account.agent_user_id;
}

/** The next request acts for this account. */
export function saveCurrentAccount(account: AgentAccount) {
  const former = getRequestAccountId();
  if (former !== account.agent_user_id) renewSessionMark();
  // Events must not name the former agency until the new one's record is there.
  if (former && former !== account.agent_user_id) saveDealerInfo({});
  writeAccount(account);
}

function writeAccount(account: Partial<AgentAccount>) {
  addToUserDetails({ current_account_with_permissions: account });
  writeSeparateAccount(account);
}

export const saveDealerInfo = (dealer: DealerInfo) =>
  addToUserDetails({ sellvane_motors_delaer_info_keys: dealer });

export const getSavedDealerInfo = () => readUserDetails().sellvane_motors_delaer_info_keys;
