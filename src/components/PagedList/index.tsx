import {
  type PagedListLook,
  type PagedListProps,
  PagedListView,
} from '@sellvane/platform/lists/PagedListView';
import { useFailedLoad } from '@sellvane/platform/requests/failedLoads';
import { useState } from 'react';
import { colorToken, Spinner } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { useApiErrorHandler } from '#/core/requests';
import { useCloseToast } from '#/core/state/toastState';

const look = {
  loader: <Loader />,
  moreLoader: <Spinner my="$4" />,
  renderFailure: (_: () => void, isAlone: boolean) => <LoadFailure mt={isAlone ? '$16' : '$8'} />,
  tintColor: colorToken('$primary500'),
};

interface Props<Row> extends PagedListProps<Row>, Partial<PagedListLook> {
  /** Its failures are told in its own place alone. */
  isQuiet?: boolean;
}

/** The dealer side's paged list. Each failed page gets the app's common reaction. */
export function PagedList<Row>({ isQuiet, ...list }: Props<Row>) {
  // A weak signal is no reason to put the crash screen in place of loaded rows.
  const { handleError } = useApiErrorHandler({ replacesScreen: list.rows.length === 0, isQuiet });
  const closeToast = useCloseToast();
  const { error, failedPart, isLoading, isRefreshing, isLoadingMore } = list.paging;
  const loadAgain = failedPart === 'more' ? list.onLoadMore : list.onRefresh;
  const [failureAtReturn, setFailureAtReturn] = useState<unknown>();
  useFailedLoad(error, {
    tell: handleError,
    loadAgain,
    // The user is in the middle of these rows: they are asked for again unseen, and not while some are being selected.
    onReturn: failedPart === 'list' && list.rows.length > 0 ? () => setFailureAtReturn(error) : loadAgain,
    isLoading: isLoading || isRefreshing || isLoadingMore,
  });

  const pull = () => {
    closeToast();
    list.onRefresh();
  };

  return (
    <PagedListView
      {...look}
      {...list}
      onRefresh={pull}
      isRenewalWanted={list.isRenewalWanted || error === failureAtReturn}
    />
  );
}
