import { ExceptionContexts } from '#/core/reporting';
import { getRecord, setKeyWithException } from './guarded';
import { AGENT_TYPE, STORAGE } from './keys';
import { storage } from './storage';
import { renewSessionMark } from './tokens';

const { USER_DETAILS, CURRENT_ACCOUNT_WITH_PERMISSIONS } = STORAGE;
const DEALER_INFO = 'sellvane_motors_delaer_info_keys';

/** An agency account that the user may act for. */
export interface AgentAccount {
  agent_user_id: number;
  agent_email: string;
  agent_name: string;
  permission_group_id?: { codename: string }[];
  /** Missing as long as no account has been chosen. */
  is_auto_agent?: boolean;
}

/** The dealer's agent record, of which the app itself reads the agency's id and name. */
export interface DealerInfo {
  agent?: { id?: number; name?: string };
}

interface StoredUserDetails {
  [CURRENT_ACCOUNT_WITH_PERMISSIONS]?: Partial<AgentAccount>;
  [DEALER_INFO]?: DealerInfo;
}

function addToUserDetails(entry: StoredUserDetails) {
  const details = { ...getRecord<StoredUserDetails>(USER_DETAILS), ...entry };
  setKeyWithException(USER_DETAILS, JSON.stringify(details), ExceptionContexts.ASYNC_STORAGE_USER_DETAILS);
}

const readSeparateAccount = () => getRecord<AgentAccount>(CURRENT_ACCOUNT_WITH_PERMISSIONS);
const readAccount = () =>
  getRecord<StoredUserDetails>(USER_DETAILS)[CURRENT_ACCOUNT_WITH_PERMISSIONS] ?? readSeparateAccount();

/** The account that the session acts for; an empty record when none was chosen. */
export const getCurrentAccount = async () => readAccount();

/** The account's separate copy. @public */
export const getCurrentAccountWithPermission = async () => readSeparateAccount();

/** The id of the account that the session acts for, if one was chosen. */
export const getAccountId = () => readAccount().agent_user_id;

/** The id of the account that requests act for. An account that only the separate copy knows is put back in its place. */
export function getRequestAccountId() {
  const id = getAccountId();
  if (id) return id;
  const separate = readSeparateAccount();
  if (separate.agent_user_id) writeAccount(separate);
  return separate.agent_user_id;
}

/** The next request acts for this account: both copies are written when the call returns. */
export async function saveCurrentAccount(account: AgentAccount) {
  const former = getRequestAccountId();
  if (former !== account.agent_user_id) renewSessionMark();
  // Events must not name the former agency until the new one's record is there.
  if (former && former !== account.agent_user_id) addToUserDetails({ [DEALER_INFO]: {} });
  writeAccount(account);
}

function writeAccount(account: Partial<AgentAccount>) {
  addToUserDetails({ [CURRENT_ACCOUNT_WITH_PERMISSIONS]: account });
  setKeyWithException(
    CURRENT_ACCOUNT_WITH_PERMISSIONS,
    JSON.stringify(account),
    ExceptionContexts.ASYNC_STORAGE_CURR_ACC_WITH_PERMISSIONS,
  );
}

/** @public */
export async function removeCurrentAccount() {
  storage.remove(CURRENT_ACCOUNT_WITH_PERMISSIONS);
}

export async function saveDealerInfo(dealer: DealerInfo) {
  addToUserDetails({ [DEALER_INFO]: dealer });
}

export const getSavedDealerInfo = async () => getRecord<StoredUserDetails>(USER_DETAILS)[DEALER_INFO];

/** @public */
export async function removeUserDetails() {
  storage.remove(USER_DETAILS);
}

export type AgentType = 'sales' | 'rental';

export const getAgentType = () => storage.getString(AGENT_TYPE) as AgentType | undefined;

export function saveAgentType(type: AgentType) {
  storage.remove(AGENT_TYPE);
  storage.set(AGENT_TYPE, type);
}

/** Remembers, for each user of the device, the account that they chose last. */
export const setAccountSelectionId = (userId: string, accountId: string) => storage.set(userId, accountId);
export const getAccountSelectionId = (userId: string) => storage.getString(userId);
