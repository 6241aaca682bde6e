import { useEffect, useEffectEvent, useState } from 'react';
import {
  createPager,
  isSameQuery,
  type ListHolder,
  type PagedList,
  type PageSource,
  pagingAtStart,
  type ReadSight,
} from './paging';

/**
 * A paged list that belongs to one screen. It loads `query`, now and whenever that changes; a list that has only one
 * passes null. The source is read once. A request ends with the screen. Spread the result over the list view.
 */
export function usePagedList<Row, Query, Cursor>(source: PageSource<Row, Query, Cursor>, query: Query) {
  const empty: PagedList<Row, Query, Cursor> = { rows: [], paging: pagingAtStart };
  const [list, setList] = useState(empty);
  const [pager] = useState(() => createPager(source));
  const [holder] = useState(() => holderOf(empty, setList));

  const load = useEffectEvent(() => void pager.load(holder, query));
  const queryKey = JSON.stringify(query);
  useEffect(() => load(), [queryKey]);
  useEffect(() => pager.end, [pager]);

  return {
    // Not even for one drawing do the rows of the former query stand under this one.
    ...(isSameQuery(list.paging.query, query) ? list : empty),
    keyOf: source.keyOf,
    onRefresh: () => void pager.refresh(holder),
    onLoadMore: () => void pager.loadMore(holder),
    onRenew: (readSight: ReadSight) => pager.renew(holder, readSight),
    changeRows: (change: (rows: Row[]) => Row[]) => {
      const { rows, paging } = holder.read();
      holder.write({ rows: change(rows), paging });
    },
  };
}

/** Knows a change at once; the component's state knows it only at the next drawing. */
function holderOf<Row, Query, Cursor>(
  first: PagedList<Row, Query, Cursor>,
  draw: (list: PagedList<Row, Query, Cursor>) => void,
): ListHolder<Row, Query, Cursor> {
  let current = first;
  return {
    read: () => current,
    write: list => {
      current = list;
      draw(list);
    },
  };
}
