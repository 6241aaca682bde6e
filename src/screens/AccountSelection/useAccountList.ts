import { useEffect, useRef, useState } from 'react';
import { startRequest } from '#/core/client';
import { useMildErrorHandler } from '#/core/session';
import { useAppDispatch } from '#/core/state/hooks';
import type { AgentAccount } from '#/core/storage';
import {
  fetchAccounts,
  PAGE_SIZE,
  setAllEmpAccounts,
  useAssociatedAccounts,
  useTotalAccountCount,
} from '#/features/session';
import { INITIAL_ACCOUNT, SEARCH_ACCOUNT_LIST, type EmptyList } from './emptyList';

const LIST = 'accounts';

/** Pages through the agency accounts and searches them. Only the newest request changes the list. */
export function useAccountList(setEmptyList: (reason: EmptyList) => void) {
  const accounts = useAssociatedAccounts();
  const total = useTotalAccountCount();
  const dispatch = useAppDispatch();
  const handleError = useMildErrorHandler();
  const [searchText, setSearchText] = useState('');
  const [isSearching, setSearching] = useState(false);
  const [isLoadingMore, setLoadingMore] = useState(false);
  const beforeSearch = useRef<AgentAccount[]>(null);
  // A list that is scrolling may ask for its next page before it is drawn with the news of a search.
  const hasSearchBegun = useRef(false);

  const show = (accountList: AgentAccount[]) => dispatch(setAllEmpAccounts({ accountList }));

  const search = async (text: string) => {
    const isCurrent = startRequest(LIST);
    hasSearchBegun.current = true;
    setSearching(true);
    try {
      const { payload } = await fetchAccounts({ searchText: text });
      if (!isCurrent()) return;
      beforeSearch.current = text ? (beforeSearch.current ?? accounts) : null;
      setSearchText(text);
      if (payload.length > 0) show(payload);
      setEmptyList(payload.length > 0 ? '' : text ? SEARCH_ACCOUNT_LIST : INITIAL_ACCOUNT);
    } catch (error) {
      if (isCurrent()) handleError(error);
    } finally {
      if (isCurrent()) {
        hasSearchBegun.current = false;
        setSearching(false);
      }
    }
  };

  const loadMore = async () => {
    if (hasSearchBegun.current || isLoadingMore) return;
    if (accounts.length < PAGE_SIZE || accounts.length >= total) return;
    const isCurrent = startRequest(LIST);
    setLoadingMore(true);
    try {
      const { payload } = await fetchAccounts({ searchText, offset: accounts.length });
      if (isCurrent() && payload.length > 0) show([...accounts, ...payload]);
    } catch (error) {
      if (isCurrent()) handleError(error);
    } finally {
      setLoadingMore(false);
    }
  };

  // The next visit starts with an empty search field, so it must not find the rows of a search.
  useEffect(
    () => () => {
      if (beforeSearch.current) dispatch(setAllEmpAccounts({ accountList: beforeSearch.current }));
    },
    [dispatch],
  );

  return { accounts, total, isSearching, isLoadingMore, search, loadMore };
}
