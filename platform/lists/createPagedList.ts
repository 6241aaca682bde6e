import { createAction, type Dispatch } from '@reduxjs/toolkit';
import { createPager, type ListHolder, type PagedList, type PageSource, type ReadSight } from './paging';

interface Options<State, Row, Query, Cursor> extends PageSource<Row, Query, Cursor> {
  name: string;
  select: (state: State) => PagedList<Row, Query, Cursor>;
}

/**
 * A paged list in the central store, for rows that other screens read or change. The slice takes over what `changed`
 * brings; screens dispatch `load(query)`, `refresh()`, `renew(…)`, `loadMore()` and `stopRefresh()`, none of which rejects.
 */
export function createPagedList<State, Row, Query, Cursor>({
  name,
  select,
  ...source
}: Options<State, Row, Query, Cursor>) {
  const pager = createPager(source);
  const changed = createAction<PagedList<Row, Query, Cursor>>(`${name}/changed`);

  const inStore =
    <Result>(step: (holder: ListHolder<Row, Query, Cursor>) => Result) =>
    (dispatch: Dispatch, getState: () => State) =>
      step({ read: () => select(getState()), write: list => dispatch(changed(list)) });

  return {
    changed,
    load: (query: Query) => inStore(holder => pager.load(holder, query)),
    refresh: () => inStore(pager.refresh),
    renew: (readSight: ReadSight) => inStore(holder => pager.renew(holder, readSight)),
    loadMore: () => inStore(pager.loadMore),
    stopRefresh: () => inStore(pager.stopRefresh),
  };
}
