import { isLate, newestOnly } from '../requests/lateAnswers';
import { kindOf } from '../requests/RequestError';

export interface Page<Row, Cursor> {
  rows: Row[];
  /** What asks for the following page: an address, a number, an offset. Absent on the last one. */
  next?: Cursor;
  /** Rows in all. A page that does not say leaves the number as it was. */
  totalCount?: number;
  /** Where the list goes on showing another number. */
  countedRows?: number;
}

/** Where a list gets its rows. A query says which rows: a search, filters, an id. It is plain data. */
export interface PageSource<Row, Query, Cursor> {
  /** Without a cursor, the first page. Throws when the back end has not sent one. The signal ends what nobody waits for. */
  fetchPage: (query: Query, cursor: Cursor | undefined, signal: AbortSignal) => Promise<Page<Row, Cursor>>;
  keyOf: (row: Row) => string | number;
}

/** Where a page stands in its list. */
interface PagePlace<Cursor> {
  /** Absent for the first page. */
  cursor?: Cursor;
  /** How many rows stand before it. */
  after: number;
}

/** How far a list has come. The rows that go with it always belong to its `query`. */
export interface Paging<Query = unknown, Cursor = unknown> {
  query?: Query;
  /** The pages that are there. */
  pages: PagePlace<Cursor>[];
  /** The page behind them. Absent when they are all. */
  next?: PagePlace<Cursor>;
  /** Rows that were changed since the newest page came: the back end may not count them to this query any more. */
  changedRows: number;
  /** So many rows at the top were not renewed with those in sight. They are as soon as they come into sight. */
  oldRows: number;
  totalCount: number;
  /** As many has the newest page told of. */
  countedRows: number;
  /** The first page of the query is not there yet. */
  isLoading: boolean;
  isRefreshing: boolean;
  /** Unseen: the user has not asked for it. */
  isRenewing: boolean;
  isLoadingMore: boolean;
  /** What the last request failed to bring: the list that was asked for, or more of it. */
  failedPart: 'list' | 'more' | null;
  /** A new record for each failure. */
  error: unknown;
}

export const pagingAtStart = {
  pages: [],
  changedRows: 0,
  oldRows: 0,
  totalCount: 0,
  countedRows: 0,
  isLoading: true,
  isRefreshing: false,
  isRenewing: false,
  isLoadingMore: false,
  failedPart: null,
  error: null,
} satisfies Paging;

export interface PagedList<Row, Query, Cursor> {
  rows: Row[];
  paging: Paging<Query, Cursor>;
}

/** The first and the last row that the user sees at the moment. At its very top a list shows what is new. */
export type ReadSight = () => { startIndex: number; endIndex: number; isAtTop: boolean };

/** So many are asked for when new rows have pushed on what was in sight. It may also have gone. */
const FURTHER_PAGES = 3;

/** Where a list is kept: in a slice, or in a component. */
export interface ListHolder<Row, Query, Cursor> {
  read: () => PagedList<Row, Query, Cursor>;
  write: (list: PagedList<Row, Query, Cursor>) => void;
}

const idle = {
  isLoading: false,
  isRefreshing: false,
  isRenewing: false,
  isLoadingMore: false,
  failedPart: null,
  error: null,
};

const canGoOn = ({ next, failedPart, isLoading, isLoadingMore }: Paging) =>
  next !== undefined && !failedPart && !isLoading && !isLoadingMore;

export const isSameQuery = (first: unknown, second: unknown) =>
  JSON.stringify(first) === JSON.stringify(second);

/**
 * The page that brings the rows which follow. When rows have left the list, those behind them have moved up, onto pages
 * that were there before: then it is the one where the first missing row may stand.
 */
const following = <Query, Cursor>({ pages, next, changedRows }: Paging<Query, Cursor>, rowCount: number) =>
  next && ([...pages, next].findLast(({ after }) => after <= rowCount - changedRows) ?? pages[0]);

/**
 * What a further page tells of the rows before it: when there are fewer in all than there were, others have taken some away,
 * such as a colleague who has sold loaded cars. Of rows that are out of date anyway it tells nothing.
 */
function withGone<Query, Cursor>(
  paging: Paging<Query, Cursor>,
  rowCount: number,
  countedRows = paging.countedRows,
) {
  const gone = rowCount > paging.oldRows ? paging.countedRows - countedRows : 0;
  return { ...paging, countedRows, changedRows: Math.max(paging.changedRows, gone) };
}

/**
 * Whether a renewed list is long enough to show again what stood down to this place. The last row that was there before
 * tells, unless it has moved to the top alone: then most of those before it are missing.
 */
function reaches<Key>(keys: Key[], oldPlaces: Map<Key, number>, place: number) {
  const found = keys.flatMap(key => oldPlaces.get(key) ?? []);
  return found.length > (place + 1) / 2 && found.at(-1)! >= place;
}

/**
 * The rules of every paged list. One page is asked for at a time, and only the newest request counts. A failure changes
 * no row, and its page is the next to be asked for. The rows of one query never stand under another.
 */
export function createPager<Row, Query, Cursor>({ fetchPage, keyOf }: PageSource<Row, Query, Cursor>) {
  type Holder = ListHolder<Row, Query, Cursor>;
  const newest = newestOnly();

  async function ask({ read, write }: Holder, query: Query, more?: PagePlace<Cursor>): Promise<void> {
    const place = more ?? { after: 0 };
    const { changedRows } = read().paging;
    const settle = (rows: Row[], change: Partial<Paging<Query, Cursor>>) => {
      const { paging } = read();
      // A list that was reset meanwhile has no query.
      if (isSameQuery(paging.query, query)) write({ rows, paging: { ...paging, ...idle, ...change } });
    };
    try {
      const page = await newest(signal => fetchPage(query, place.cursor, signal));
      const { rows: present, paging: before } = read();
      // The back end may have written it before a purchase or a deletion that the list shows already.
      if (!more && before.changedRows > changedRows && isSameQuery(before.query, query))
        return ask({ read, write }, query);
      const { totalCount = before.totalCount, countedRows = page.totalCount } = page;
      const paging = withGone(more ? before : { ...before, countedRows: 0 }, present.length, countedRows);
      // Rows have left meanwhile, and this page does not follow on any more. The list asks again.
      if (more && following(paging, present.length) !== more) {
        const { countedRows, changedRows } = paging;
        return settle([...present], { totalCount, countedRows, changedRows });
      }

      const kept = more ? present : [];
      // Rows that are new at the top push loaded ones onto the next page.
      const seen = new Set(kept.map(keyOf));
      const fresh = page.rows.filter(row => !seen.has(keyOf(row)) && seen.add(keyOf(row)));
      const rows = [...kept, ...fresh];
      settle(rows, {
        pages: [...paging.pages.filter(({ after }) => after < place.after), place],
        next: page.next === undefined ? undefined : { cursor: page.next, after: rows.length },
        changedRows: 0,
        oldRows: more ? paging.oldRows : 0,
        totalCount,
        // A page without a new row may be an old one, out of a cache. By its count the same rows would seem to leave
        // again with the next page, and the list would ask without end.
        countedRows: fresh.length ? paging.countedRows : Math.min(before.countedRows, paging.countedRows),
      });
    } catch (error) {
      if (isLate(error)) return;
      const { rows, paging } = read();
      // Without rows the number is still that of the former query.
      const totalCount = rows.length > 0 ? paging.totalCount : 0;
      settle(rows, { failedPart: more ? 'more' : 'list', error, totalCount });
    }
  }

  /** Asks for the first page. Rows of the same query stay until it is there. */
  async function load(holder: Holder, query: Query) {
    const { rows, paging } = holder.read();
    const keepsRows = rows.length > 0 && isSameQuery(paging.query, query);
    holder.write(
      keepsRows
        ? { rows, paging: { ...paging, ...idle, isRefreshing: true } }
        : { rows: [], paging: { ...pagingAtStart, query, totalCount: paging.totalCount } },
    );
    await ask(holder, query);
  }

  async function refresh(holder: Holder) {
    const { query } = holder.read().paging;
    if (query !== undefined) await load(holder, query);
  }

  async function loadMore(holder: Holder) {
    const { rows, paging } = holder.read();
    const { query, isLoading, isRefreshing, isRenewing, isLoadingMore } = paging;
    const page = following(paging, rows.length);
    if (query === undefined || !page || isLoading || isRefreshing || isRenewing || isLoadingMore) return;
    holder.write({ rows, paging: { ...paging, ...idle, isLoadingMore: true } });
    await ask(holder, query, page);
  }

  /**
   * Asks again for the pages in sight, unseen: the list stays as it is until they have come, and keeps its place. What lay
   * behind them comes anew as the user scrolls on, and what lies before them is asked for once it comes into sight.
   * Resolves to false when it has to be asked again: without a connection, or when rows were changed or marked meanwhile,
   * which the answers do not know of. It takes the place of a refresh, which would leave nothing but the first page.
   */
  async function renew(holder: Holder, readSight: ReadSight) {
    const { rows: shown, paging } = holder.read();
    const { query, pages, isLoading, isRefreshing } = paging;
    if (query === undefined || isLoading) return true;

    // With the row before the first: when one above has gone, the others have moved up.
    const next = pages.findLast(({ after }) => after < readSight().startIndex) ?? { after: 0 };
    const oldRows = next.after;
    holder.write({ rows: shown, paging: { ...paging, isLoadingMore: false, isRenewing: true, oldRows } });

    let fresh: PagedList<Row, Query, Cursor> = {
      rows: shown.slice(0, oldRows),
      paging: { ...paging, ...idle, oldRows, next },
    };
    const aside: Holder = { read: () => fresh, write: list => (fresh = list) };
    const oldPlaces = new Map(shown.map((row, place) => [keyOf(row), place]));
    let furtherPages = FURTHER_PAGES;
    const isComplete = () => {
      const { endIndex, isAtTop } = readSight();
      if (fresh.rows.length <= endIndex) return false;
      return isAtTop || reaches(fresh.rows.map(keyOf), oldPlaces, endIndex) || furtherPages-- === 0;
    };
    do await loadMore(aside);
    while (canGoOn(fresh.paging) && !isComplete());

    const present = holder.read();
    const isOvertaken = fresh.paging.isLoading || fresh.paging.isLoadingMore;
    if (isOvertaken || !isSameQuery(present.paging.query, query)) return true;
    const { failedPart, error } = fresh.paging;
    if (!failedPart && present.rows === shown) {
      holder.write(fresh);
      return true;
    }
    const isToldOf = failedPart !== null && (isRefreshing || kindOf(error) !== 'cut');
    const failure = isToldOf && ({ failedPart: 'list', error } as const);
    holder.write({
      rows: present.rows,
      paging: { ...present.paging, isRefreshing: false, isRenewing: false, ...failure },
    });
    return isToldOf;
  }

  /** Drops a refresh, seen or unseen: its rows would take the place of those that are there. Tells whether there was one. */
  function stopRefresh({ read, write }: Holder) {
    const { rows, paging } = read();
    if (!paging.isRefreshing && !paging.isRenewing) return false;
    void newest(async () => {});
    write({ rows, paging: { ...paging, isRefreshing: false, isRenewing: false } });
    return true;
  }

  return { load, refresh, loadMore, renew, stopRefresh, end: newest.end };
}
