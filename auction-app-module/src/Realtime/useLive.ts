import type { ById } from '@sellvane/platform/readers';
import { useOnLoadAgain } from '@sellvane/platform/requests/failedLoads';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useIsSigningOn } from '../Session/hooks';
import { useAuctionSelector, useAuctionStore } from '../State/hooks';
import { createFeed } from './createFeed';
import type { LiveNode } from './nodes';

/**
 * Follows a node of the realtime database for as long as the component lives and a user is signed in. Without a node
 * it waits. A node that holds nothing, or is refused, has no value and is not loading any more. One that has failed is
 * listened to again when the user tries again.
 *
 *     const { value: auction, isLoading, hasFailed } = useLive(auctionNode(auctionId));
 */
export function useLive<Value>(node: LiveNode<Value> | undefined) {
  const { heard, lacksUser } = useFeed(node ? [node] : []);
  const news = node && heard[node.path];
  return {
    value: news?.value,
    isLoading: !news && !lacksUser,
    hasFailed: news?.hasFailed ?? lacksUser,
  };
}

/**
 * `useLive` for a set of ids. One that comes or goes leaves the listeners of the others alone.
 *
 *     const { values: negotiations } = useLiveByIds(ids, negotiationNode);
 */
export function useLiveByIds<Value>(
  ids: readonly (number | undefined)[],
  nodeOf: (id: number | undefined) => LiveNode<Value> | undefined,
) {
  const entries = ids.flatMap(id => {
    const node = nodeOf(id);
    return node ? [{ id, node }] : [];
  });
  const { heard, lacksUser } = useFeed(entries.map(({ node }) => node));
  const values: ById<Value> = Object.fromEntries(
    entries.map(({ id, node }) => [id, heard[node.path]?.value]).filter(([, value]) => value !== undefined),
  );
  return { values, isLoading: !lacksUser && entries.some(({ node }) => !heard[node.path]) };
}

function useFeed<Value>(nodes: LiveNode<Value>[]) {
  const store = useAuctionStore();
  const userId = useAuctionSelector(state => state.user.user?.id);
  const isSigningOn = useIsSigningOn();
  const [feed] = useState(() => createFeed<Value>(store));
  const heard = useSyncExternalStore(feed.subscribe, feed.getHeard);

  const want = useEffectEvent(() => feed.want(userId, nodes));
  const paths = nodes.map(({ path }) => path).join();
  useEffect(() => want(), [userId, paths]);

  useOnLoadAgain(feed.retry);

  return { heard, lacksUser: userId === undefined && !isSigningOn };
}
