import { type Page, pagingAtStart } from '@sellvane/platform/lists/paging';
import { usePagedList } from '@sellvane/platform/lists/usePagedList';
import { useOnLoadAgain } from '@sellvane/platform/requests/failedLoads';
import { useIsSigningOn } from '../Session/hooks';
import type { AuctionUser } from '../State/AuctionStore';
import { useAuctionUser } from '../State/hooks';

type Owner = Pick<AuctionUser, 'id' | 'isActive' | 'phone'>;

/** A paged list of the signed-in user, for `PagedList`. It waits for a sign-on under way, and has failed without a user. */
export function useUserPages<Row extends { id: number }>(
  getPage: (user: Owner, page: number) => Promise<Page<Row, number>>,
) {
  const user = useAuctionUser();
  const isSigningOn = useIsSigningOn();
  const list = usePagedList<Row, Owner | null, number>(
    {
      fetchPage: async (owner, page = 1) => (owner ? getPage(owner, page) : { rows: [] }),
      keyOf: row => row.id,
    },
    user ? { id: user.id, isActive: user.isActive, phone: user.phone } : null,
  );
  const { failedPart, isLoading, isRefreshing, isLoadingMore } = list.paging;
  useOnLoadAgain(
    () => {
      if (failedPart === 'list') list.onRefresh();
      if (failedPart === 'more') list.onLoadMore();
    },
    isLoading || isRefreshing || isLoadingMore,
  );

  if (user) return list;
  const paging = { ...pagingAtStart, isLoading: isSigningOn, failedPart: 'list' as const };
  return { ...list, paging };
}
