import { getSelectionListData } from '../Api/preferences';
import { useAuctionQuery } from './useAuctionQuery';

/** One of the back office's lists, such as the makes. A picker finds it there when its form has loaded it. */
export const useItemList = (key: string) =>
  useAuctionQuery(['item list', key], () => getSelectionListData(key));
