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

  /** Nothing when it fails. */
  const find = (wanted: Parameters<typeof fetchAccounts>[0], isCurrent: () => boolean) =>
    fetchAccounts(wanted).catch((error: unknown) => {
      if (isCurrent()) handleError(error);
    });

  const search = async (text: string) => {
    const isCurrent = startRequest(LIST);
    hasSearchBegun.current = true;
    setSearching(true);
    const found = await find({ searchText: text }, isCurrent);
    if (!isCurrent()) return;
    hasSearchBegun.current = false;
    setSearching(false);
    if (!found) return;

    const { payload } = found;
    beforeSearch.current = text ? (beforeSearch.current ?? accounts) : null;
    setSearchText(text);
    if (payload.length > 0) show(payload);
    setEmptyList(payload.length > 0 ? '' : text ? SEARCH_ACCOUNT_LIST : INITIAL_ACCOUNT);
  };

  const loadMore = async () => {
    if (hasSearchBegun.current || isLoadingMore) return;
    if (accounts.length < PAGE_SIZE || accounts.length >= total) return;
    const isCurrent = startRequest(LIST);
    setLoadingMore(true);
    const found = await find({ searchText, offset: accounts.length }, isCurrent);
    setLoadingMore(false);
    if (found?.payload.length && isCurrent()) show([...accounts, ...found.payload]);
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
