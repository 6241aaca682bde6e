import type { Store } from '@reduxjs/toolkit';
import { ConfigManager } from '../Config/ConfigManager';
import type { AuctionState } from '../State/AuctionStore';
import type { Detach } from './listen';
import type { LiveNode } from './nodes';

/** The last that was heard of a node. */
interface Heard<Value> {
  value?: Value;
  hasFailed?: boolean;
}

/** The listeners of one component, and what they have heard, by path. They run only while their user is signed in. */
export function createFeed<Value>(store: Store<AuctionState>) {
  let wanted: { userId?: number; nodes: LiveNode<Value>[] } = { nodes: [] };
  let heard: Partial<Record<string, Heard<Value>>> = {};
  let redraw: (() => void) | undefined;
  const handles = new Map<string, Detach>();

  function hear(path: string, news?: Heard<Value>) {
    const { [path]: _former, ...others } = heard;
    heard = news ? { ...others, [path]: news } : others;
    redraw?.();
  }

  function attach({ path, follow }: LiveNode<Value>) {
    const onFailure = (failure: unknown) => {
      // A refusal is the database's rule at work, not a fault of the app.
      if (!/permission.denied/i.test(String(failure))) ConfigManager.report(failure);
      hear(path, { hasFailed: true });
    };
    handles.set(
      path,
      follow(value => hear(path, { value }), onFailure),
    );
  }

  function detach(path: string) {
    handles.get(path)?.();
    handles.delete(path);
    hear(path);
  }

  function settle() {
    const isOn = redraw && wanted.userId !== undefined && wanted.userId === store.getState().user.user?.id;
    const nodes = isOn ? wanted.nodes : [];
    for (const path of [...handles.keys()]) if (!nodes.some(node => node.path === path)) detach(path);
    for (const node of nodes) if (!handles.has(node.path)) attach(node);
  }

  return {
    getHeard: () => heard,
    want(userId: number | undefined, nodes: LiveNode<Value>[]) {
      wanted = { userId, nodes };
      settle();
    },
    retry() {
      for (const path of [...handles.keys()]) if (heard[path]?.hasFailed) detach(path);
      settle();
    },
    subscribe(onChange: () => void) {
      redraw = onChange;
      // A hidden screen is frozen: it runs no effect when the user changes, so the store itself must end its listeners.
      const unsubscribe = store.subscribe(settle);
      settle();
      return () => {
        unsubscribe();
        redraw = undefined;
        settle();
      };
    },
  };
}
