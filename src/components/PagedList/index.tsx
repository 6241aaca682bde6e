import {
  type PagedListLook,
  type PagedListProps,
  PagedListView,
} from '@sellvane/platform/lists/PagedListView';
import { useEffect, useEffectEvent } from 'react';
import { colorToken, Spinner } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { useApiErrorHandler } from '#/core/session';

const look: PagedListLook = {
  loader: <Loader />,
  moreLoader: <Spinner my="$4" />,
  renderFailure: (retry, isAlone) => <LoadFailure mt={isAlone ? '$16' : '$0'} onRetry={retry} />,
  tintColor: colorToken('$primary500'),
};

/** The dealer side's paged list. Each failed page gets the app's common reaction. */
export function PagedList<Row>({
  keepsScreen,
  ...list
}: PagedListProps<Row> & Partial<PagedListLook> & { keepsScreen?: boolean }) {
  // A weak signal is no reason to put the crash screen in place of loaded rows.
  const { handleError } = useApiErrorHandler({ keepsScreen: keepsScreen ?? list.rows.length > 0 });
  const { error } = list.paging;
  const react = useEffectEvent(() => handleError(error));
  useEffect(() => {
    if (error) react();
  }, [error]);

  return <PagedListView {...look} {...list} />;
}
