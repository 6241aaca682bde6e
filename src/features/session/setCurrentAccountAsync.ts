import { ExceptionContexts, reportAs } from '#/core/reporting';
import type { AppDispatch } from '#/core/state/hooks';
import { saveCurrentAccount, type AgentAccount } from '#/core/storage';
import { currentAccountSet } from './authState';

/** Makes an agency account the one that the session acts for. The next request already carries it. */
export const setCurrentAccountAsync = (account: AgentAccount | undefined) => (dispatch: AppDispatch) => {
  if (!account) return;
  saveCurrentAccount(account).catch(reportAs(ExceptionContexts.SAVE_CURRENT_ACCOUNT_FUNCTION));
  dispatch(currentAccountSet(account));
};
