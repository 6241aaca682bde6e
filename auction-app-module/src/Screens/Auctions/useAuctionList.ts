import { replaceEqualDeep } from '@tanstack/react-query';
import { useState } from 'react';
import type { LiveNode } from '../../Realtime/nodes';
import { useLive } from '../../Realtime/useLive';
import type { Auction } from '../../Records/Auction';
import { useAuctionUser } from '../../State/hooks';
import { useClock } from '../../Time/useClock';
import { buildAuctionList, lastDeparture } from './buildAuctionList';
import { usePreferences } from './usePreferences';

const NONE: Auction[] = [];

/** The bidder's view of a node of auctions. `rows` keeps its identity until an auction comes, goes or moves. */
export function useAuctionList(node: LiveNode<Auction[]>) {
  const groups = useAuctionUser()?.groups;
  const preferences = usePreferences();
  const { value: auctions = NONE, isLoading, hasFailed } = useLive(node);
  // Auctions run out whether or not their card is drawn, so the list asks the clock itself.
  const asOf = useClock(now => lastDeparture(auctions, now));
  const built = buildAuctionList(auctions, { groups, preferences }, asOf);

  const [rows, setRows] = useState(built.rows);
  const newest = replaceEqualDeep(rows, built.rows);
  if (newest !== rows) setRows(newest);

  return { rows, records: built.records, isLoading, hasFailed };
}
