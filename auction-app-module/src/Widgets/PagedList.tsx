import { PagedListView, type PagedListProps } from '@sellvane/platform/lists/PagedListView';
import { useEffect, type ReactElement } from 'react';
import { showFailure } from '../Helpers/showToastMessage';
import { Colors } from '../Theme/Colors';
import { useTexts } from '../Translations/useTexts';
import { Loader } from './Loader';
import { LoadFailure } from './LoadFailure';

interface Look {
  /** Placeholder rows, in place of the spinner. */
  loader?: ReactElement;
  /** A failed first page leaves the empty view under its toast, and a pull asks again. */
  isEmptyAfterFailure?: boolean;
}

/** A paged list in the look of the auctions; it tells of a failed page. */
export function PagedList<Row>({ loader, isEmptyAfterFailure, ...list }: PagedListProps<Row> & Look) {
  const t = useTexts();
  const { error } = list.paging;
  useEffect(() => {
    if (error) showFailure(error);
  }, [error]);

  return (
    <PagedListView
      {...list}
      loader={loader ?? <Loader loading vertical message={t('Common.fetchingData')} style={{ flex: 1 }} />}
      moreLoader={<Loader loading />}
      renderFailure={(retry, isAlone) =>
        isAlone && isEmptyAfterFailure ? list.empty : <LoadFailure onRetry={retry} isCompact={!isAlone} />
      }
      tintColor={Colors.primary}
    />
  );
}
