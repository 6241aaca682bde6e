import {
  type PagedListLook,
  type PagedListProps,
  PagedListView,
} from '@sellvane/platform/lists/PagedListView';
import { type ReactElement, useEffect, useEffectEvent } from 'react';
import { colorToken, Spinner } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { useApiErrorHandler } from '#/core/session';

const look = {
  loader: <Loader />,
  moreLoader: <Spinner my="$4" />,
  tintColor: colorToken('$primary500'),
};

interface Props<Row> extends PagedListProps<Row>, Partial<PagedListLook> {
  keepsScreen?: boolean;
  /** For a list that shows its empty view also when nothing could be loaded: puts the failure into that view. */
  emptyAround?: (failure: ReactElement) => ReactElement;
}

/** The dealer side's paged list. Each failed page gets the app's common reaction. */
export function PagedList<Row>({ keepsScreen, emptyAround, ...list }: Props<Row>) {
  // A weak signal is no reason to put the crash screen in place of loaded rows.
  const { handleError } = useApiErrorHandler({ keepsScreen: keepsScreen ?? list.rows.length > 0 });
  const { error } = list.paging;
  const react = useEffectEvent(() => handleError(error));
  useEffect(() => {
    if (error) react();
  }, [error]);

  const renderFailure = (retry: () => void, isAlone: boolean) =>
    isAlone && emptyAround ? (
      emptyAround(<LoadFailure mt="$4" onRetry={retry} />)
    ) : (
      <LoadFailure mt={isAlone ? '$16' : '$0'} onRetry={retry} />
    );

  return <PagedListView {...look} renderFailure={renderFailure} {...list} />;
}
