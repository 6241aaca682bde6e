export type Json = null | boolean | number | string | Json[] | Tree;

type Tree = { [key: string]: Json | undefined };

/** Values by their path. */
export type Nodes = Record<string, Json>;

/** What a listener hears: the new value at a path, or the parts below it that changed. */
export type Change = { path: string[]; value: Json } | { path: string[]; parts: Nodes };

type Listener = { path: string[]; tell: (change: Change) => void };

export type RealtimeDatabase = ReturnType<typeof makeRealtimeDatabase>;

/** A tree of JSON values whose listeners hear of every change at, above or below their path, and of nothing else. */
export function makeRealtimeDatabase() {
  let tree: Tree = {};
  const listeners = new Set<Listener>();

  const change = (written: string[], next: Tree) => {
    const before = tree;
    tree = next;
    for (const { path, tell } of listeners) {
      const shared = startsWith(written, path) ? written : startsWith(path, written) ? path : null;
      const found = shared && changeAt(shared, read(before, shared), read(next, shared));
      if (found) tell(found);
    }
  };

  return {
    read: (path: string) => read(tree, partsOf(path)),
    write: (path: string, value: Json) => change(partsOf(path), write(tree, partsOf(path), value)),
    /** Puts these nodes in the place of everything. */
    replace: (nodes: Nodes) => change([], treeOf(nodes)),
    listen(path: string, tell: Listener['tell']) {
      const listener = { path: partsOf(path), tell };
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** A path is there once for each connection that listens to it. */
    listenedPaths: () => [...listeners].map(({ path }) => path.join('/')).sort(),
  };
}

export const partsOf = (path: string) => path.split('/').filter(Boolean);

const startsWith = (path: string[], start: string[]) => start.every((part, i) => path[i] === part);

/** Lists count too: they are kept by their indexes. */
const isTree = (value: Json | undefined): value is Tree => typeof value === 'object' && value !== null;

const read = (from: Json, path: string[]) =>
  path.reduce<Json>((node, part) => (isTree(node) ? (node[part] ?? null) : null), from);

/** A changed copy, so that it can be compared with what was there before. */
function write(node: Json, [part, ...rest]: string[], value: Json): Tree {
  if (part === undefined) return isTree(value) ? value : {};
  const copy: Tree = isTree(node) ? { ...node } : {};
  const child = rest.length ? write(copy[part] ?? null, rest, value) : value;
  // as in the real one, a node without a value or without children does not exist
  if (child === null || (isTree(child) && Object.keys(child).length === 0)) delete copy[part];
  else copy[part] = child;
  return copy;
}

function treeOf(nodes: Nodes) {
  const tree: Tree = {};
  for (const [path, value] of Object.entries(nodes)) {
    if (value === null) continue;
    const parts = partsOf(path);
    const parent = parts.slice(0, -1).reduce((node, part) => (node[part] ??= {}) as Tree, tree);
    parent[parts.at(-1)!] = value;
  }
  return tree;
}

function changeAt(path: string[], before: Json, after: Json): Change | null {
  if (!isTree(before) || !isTree(after)) return before === after ? null : { path, value: after };
  const parts = differences(before, after);
  return parts.length ? { path, parts: Object.fromEntries(parts) } : null;
}

function differences(before: Tree, after: Tree, prefix = ''): [path: string, value: Json][] {
  return Object.keys({ ...before, ...after }).flatMap(key => {
    const [was, is] = [before[key] ?? null, after[key] ?? null];
    if (was === is) return [];
    return isTree(was) && isTree(is) ? differences(was, is, `${prefix}${key}/`) : [[prefix + key, is]];
  });
}
