import { entriesWith } from '@sellvane/platform/requests/received';
import type { RequestError } from '@sellvane/platform/requests/RequestError';
import { GET_ACCOUNTS } from '#/core/addresses';
import { read, STATUS_CODES } from '#/core/client';
import { type AgentAccount, getAccountId } from '#/core/storage';

export const PAGE_SIZE = 20;

export interface AccountsAnswer {
  payload: AgentAccount[];
  /** How many accounts match in all. */
  total_size?: number;
}

interface AccountsRequest {
  searchText?: string;
  offset?: number;
}

export function getAccountsURL({ searchText, offset = 0 }: AccountsRequest = {}) {
  const search = searchText ? [`search_term=${encodeURIComponent(searchText)}`] : [];
  const query = [...search, `limit=${PAGE_SIZE}`, `offset=${offset}`].join('&');
  return `${GET_ACCOUNTS}?${query}`;
}

/** A page of the agency accounts that the user may act for. */
export async function fetchAccounts(
  request?: AccountsRequest,
  signal?: AbortSignal,
): Promise<AccountsAnswer> {
  const { payload, total_size } = await read<AccountsAnswer>(getAccountsURL(request), signal).catch(
    noneIfRefused,
  );
  const accounts = entriesWith(payload, 'agent_user_id').map(account => ({
    ...account,
    agent_user_id: Number(account.agent_user_id),
    agent_email: account.agent_email ?? '',
    // Without a name there would be nothing to choose.
    agent_name: account.agent_name?.trim() || account.agent_email || `${account.agent_user_id}`,
    permission_group_id: entriesWith(account.permission_group_id, 'codename'),
  }));
  return { payload: accounts, total_size };
}

/**
 * Who works for no agency may get no list at all, or be refused it, in whatever way. An ended session and a back end in
 * trouble say nothing about that, and who has chosen an agency works for one.
 */
function noneIfRefused(failure: unknown): Partial<AccountsAnswer> {
  const { kind, status } = failure as RequestError;
  const isNo = kind === 'permissionsChanged' || (kind === 'refused' && status !== STATUS_CODES.UNAUTHORIZED);
  if (isNo && !getAccountId()) return {};
  throw failure;
}

/** An agency as it is now; nothing when the user no longer works for it. */
export async function fetchAccount({ agent_user_id, agent_name }: AgentAccount) {
  const isWanted = (account: AgentAccount) => account.agent_user_id === agent_user_id;
  const namesakes = await fetchAccounts({ searchText: agent_name });
  let found = namesakes.payload.find(isWanted);
  // It may have another name by now. Only the whole list proves that it is gone.
  for (let offset = 0, isMore = true; !found && isMore; offset += PAGE_SIZE) {
    const { payload, total_size = Infinity } = await fetchAccounts({ offset });
    found = payload.find(isWanted);
    isMore = payload.length > 0 && offset + PAGE_SIZE < total_size;
  }
  return found;
}
