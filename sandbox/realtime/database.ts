export type Json = null | boolean | number | string | Json[] | { [key: string]: Json };

type Tree = { [key: string]: Json };
type Listener = { path: string[]; tell: (path: string[], value: Json) => void };

export type RealtimeDatabase = ReturnType<typeof makeRealtimeDatabase>;

/** A tree of JSON values whose listeners hear of every change at, above or below their path. */
export function makeRealtimeDatabase() {
  let tree: Tree = {};
  const listeners = new Set<Listener>();

  const tellAbout = (changed: string[]) => {
    for (const { path, tell } of listeners) {
      if (startsWith(changed, path)) tell(changed, read(tree, changed));
      else if (startsWith(path, changed)) tell(path, read(tree, path));
    }
  };

  return {
    read: (path: string) => read(tree, partsOf(path)),
    write(path: string, value: Json) {
      const parts = partsOf(path);
      tree = write(tree, parts, value);
      tellAbout(parts);
    },
    merge(path: string, values: Tree) {
      for (const [key, value] of Object.entries(values)) this.write(`${path}/${key}`, value);
    },
    listen(path: string, tell: Listener['tell']) {
      const listener = { path: partsOf(path), tell };
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    replace(seed: Tree) {
      tree = seed;
      tellAbout([]);
    },
  };
}

export const partsOf = (path: string) => path.split('/').filter(Boolean);

const startsWith = (path: string[], start: string[]) => start.every((part, i) => path[i] === part);

function read(from: Json, path: string[]): Json {
  return path.reduce<Json>(
    (node, part) => (typeof node === 'object' && node !== null ? ((node as Tree)[part] ?? null) : null),
    from,
  );
}

/** A changed copy: what listeners were given before stays as it was. */
function write(node: Json, [part, ...rest]: string[], value: Json): Tree {
  if (part === undefined) return isNode(value) ? (value as Tree) : {};
  const copy: Tree = isNode(node) ? { ...(node as Tree) } : {};
  const child = rest.length ? write(copy[part] ?? null, rest, value) : value;
  // as in the real one, a node without a value or without children does not exist
  if (child === null || (isNode(child) && Object.keys(child).length === 0)) delete copy[part];
  else copy[part] = child;
  return copy;
}

const isNode = (value: Json | undefined): value is Tree | Json[] =>
  typeof value === 'object' && value !== null;
