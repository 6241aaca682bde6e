import { PagedListView, type PagedListProps } from '@sellvane/platform/lists/PagedListView';
import { useEffect, type ReactElement } from 'react';
import { showFailure } from '../Helpers/showToastMessage';
import { Colors } from '../Theme/Colors';
import { useTexts } from '../Translations/useTexts';
import { Loader } from './Loader';
import { LoadFailure } from './LoadFailure';

/** A paged list in the look of the auctions; it tells of a failed page. `loader`: placeholder rows, in place of the spinner. */
export function PagedList<Row>({ loader, ...list }: PagedListProps<Row> & { loader?: ReactElement }) {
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
      renderFailure={(retry, isAlone) => <LoadFailure onRetry={retry} isCompact={!isAlone} />}
      tintColor={Colors.primary}
    />
  );
}
