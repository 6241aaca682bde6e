import { isLate, useNewestOnly } from '@sellvane/platform/requests/lateAnswers';
import { useOnce } from '@sellvane/platform/requests/useOnce';
import { useEffect, useRef, useState } from 'react';
import { mayLackRight } from '#/core/client';
import { useApiErrorHandler } from '#/core/requests';
import { useAppDispatch } from '#/core/state/hooks';
import type { AgentAccount } from '#/core/storage';
import {
  fetchAccounts,
  PAGE_SIZE,
  setAllEmpAccounts,
  useAssociatedAccounts,
  useTotalAccountCount,
} from '#/features/session';
import { type EmptyList, INITIAL_ACCOUNT, SEARCH_ACCOUNT_LIST } from './emptyList';

/** Pages through the agency accounts and searches them. Only the newest request changes the list. */
export function useAccountList(setEmptyList: (reason: EmptyList) => void) {
  const accounts = useAssociatedAccounts();
  const total = useTotalAccountCount();
  const dispatch = useAppDispatch();
  const { handleError } = useApiErrorHandler();
  const newest = useNewestOnly();
  const [searchText, setSearchText] = useState('');
  const [isSearching, setSearching] = useState(false);
  const beforeSearch = useRef<AgentAccount[]>(null);
  // A list that is scrolling may ask for its next page before it is drawn with the news of a search.
  const hasSearchBegun = useRef(false);

  const show = (accountList: AgentAccount[]) => dispatch(setAllEmpAccounts({ accountList }));

  const search = (text: string) => {
    const mark = (isOn: boolean) => {
      hasSearchBegun.current = isOn;
      setSearching(isOn);
    };
    mark(true);
    return newest(signal => fetchAccounts({ searchText: text }, signal).catch(mayLackRight)).then(
      ({ payload }) => {
        mark(false);
        beforeSearch.current = text ? (beforeSearch.current ?? accounts) : null;
        setSearchText(text);
        if (payload.length > 0) show(payload);
        setEmptyList(payload.length > 0 ? '' : text ? SEARCH_ACCOUNT_LIST : INITIAL_ACCOUNT);
      },
      (error: unknown) => {
        if (!isLate(error)) mark(false);
        handleError(error);
      },
    );
  };

  const [loadMore, isLoadingMore] = useOnce(async () => {
    if (hasSearchBegun.current || accounts.length < PAGE_SIZE || accounts.length >= total) return;
    await newest(signal =>
      fetchAccounts({ searchText, offset: accounts.length }, signal).catch(mayLackRight),
    ).then(({ payload }) => show([...accounts, ...payload]), handleError);
  });

  // The next visit starts with an empty search field, so it must not find the rows of a search.
  useEffect(
    () => () => {
      if (beforeSearch.current) dispatch(setAllEmpAccounts({ accountList: beforeSearch.current }));
    },
    [dispatch],
  );

  return { accounts, total, isSearching, isLoadingMore, search, loadMore };
}
