import { type PagedListProps, PagedListView } from '@sellvane/platform/lists/PagedListView';
import type { ReactElement } from 'react';
import { useTryAgain } from '../Requests/useTryAgain';
import { Colors } from '../Theme/Colors';
import { translate } from '../Translations/translate';
import { useColumn } from './column';
import { Loader } from './Loader';
import { LoadFailure } from './LoadFailure';

interface Look {
  /** Placeholder rows, in place of the spinner. */
  loader?: ReactElement;
}

/** A paged list in the look of the auctions. A pull asks for all that is missing, not only for its rows. */
export function PagedList<Row>({ loader, ...list }: PagedListProps<Row> & Look) {
  const tryAgain = useTryAgain();
  const { reach, column } = useColumn();
  const pull = () => {
    tryAgain();
    // A list that had failed is on its way by now.
    if (list.paging.failedPart !== 'list') list.onRefresh();
  };

  return (
    <PagedListView
      {...list}
      style={reach}
      contentContainerStyle={[column, list.contentContainerStyle]}
      onRefresh={pull}
      loader={
        loader ?? <Loader loading vertical message={translate('Common.fetchingData')} style={{ flex: 1 }} />
      }
      moreLoader={<Loader loading />}
      renderFailure={(_, isAlone) => <LoadFailure isCompact={!isAlone} />}
      tintColor={Colors.primary}
    />
  );
}
