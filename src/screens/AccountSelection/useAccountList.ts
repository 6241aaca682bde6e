import { useEffect, useRef, useState } from 'react';
import { startRequest } from '#/core/client';
import { useApiErrorHandler } from '#/core/session';
import { useAppDispatch } from '#/core/state/hooks';
import { updateToastState } from '#/core/state/toastState';
import type { AgentAccount } from '#/core/storage';
import { useFormatMessage } from '#/core/texts';
import {
  fetchAccounts,
  PAGE_SIZE,
  setAllEmpAccounts,
  useAssociatedAccounts,
  useTotalAccountCount,
} from '#/features/session';

const LIST = 'accounts';

/** Pages through the agency accounts and searches them. Only the newest request changes the list. */
export function useAccountList(onFound: (isEmpty: boolean) => void) {
  const accounts = useAssociatedAccounts();
  const total = useTotalAccountCount();
  const dispatch = useAppDispatch();
  const formatMessage = useFormatMessage();
  const { handleError } = useApiErrorHandler();
  const [searchText, setSearchText] = useState('');
  const [isSearching, setSearching] = useState(false);
  const [isLoadingMore, setLoadingMore] = useState(false);
  const beforeSearch = useRef<AgentAccount[]>(null);

  const show = (accountList: AgentAccount[]) => dispatch(setAllEmpAccounts({ accountList }));

  const fail = (error: unknown) =>
    handleError(error, () =>
      dispatch(
        updateToastState({ showToast: true, toastType: 'error', toastMsg: formatMessage('generic_error') }),
      ),
    );

  const search = async (text: string) => {
    const isCurrent = startRequest(LIST);
    setSearching(true);
    try {
      const { payload } = await fetchAccounts({ searchText: text });
      if (!isCurrent()) return;
      const isEmpty = text !== '' && payload.length === 0;
      beforeSearch.current = text ? (beforeSearch.current ?? accounts) : null;
      setSearchText(text);
      if (!isEmpty) show(payload);
      onFound(isEmpty);
    } catch (error) {
      if (isCurrent()) fail(error);
    } finally {
      if (isCurrent()) setSearching(false);
    }
  };

  const loadMore = async () => {
    if (isSearching || isLoadingMore || accounts.length < PAGE_SIZE || accounts.length >= total) return;
    const isCurrent = startRequest(LIST);
    setLoadingMore(true);
    try {
      const { payload } = await fetchAccounts({ searchText, offset: accounts.length });
      if (isCurrent() && payload.length > 0) show([...accounts, ...payload]);
    } catch (error) {
      if (isCurrent()) fail(error);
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
