import type { World } from '../world';
import { Answer, answer, refuse } from './answer';
import type { CallRequest } from './request';

/** The `{names}` of a path: `/listing/{id}/details/` has `{ id: string }`. */
export type PathValues<Path extends string> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? { [key in Name]: string } & PathValues<Rest>
  : unknown;

/** What a handler returns is sent as JSON with status 200, unless it is an `Answer`. */
export type Handler<Path extends string = string> = (
  request: CallRequest & { params: PathValues<Path> },
  world: World,
) => unknown;

export type Route = {
  method: string;
  path: string;
  match: (path: string) => Record<string, string> | null;
  handle: Handler;
};

export function route<Path extends string>(method: string, path: Path, handle: Handler<Path>): Route {
  const names = [...path.matchAll(/\{(\w+)\}/g)].map(([, name]) => name!);
  const pattern = path.replace(/[.*+?^$()|[\]\\]/g, '\\$&').replace(/\{\w+\}/g, '([^/]+)');
  const expression = new RegExp(`^${pattern}$`);
  return {
    method,
    path,
    handle: handle as Handler,
    match: asked => {
      const found = expression.exec(asked);
      return found && Object.fromEntries(names.map((name, i) => [name, decodeURIComponent(found[i + 1]!)]));
    },
  };
}

/** What a request asks for, ready to run on a world. */
export type Call = (world: World) => Promise<Answer>;

export function findCall(routes: Route[], request: CallRequest): Call | null {
  const { method, path } = request;
  for (const route of routes) {
    const params = route.method === method ? route.match(path) : null;
    if (params) return world => run(() => route.handle({ ...request, params }, world), request);
  }
  return null;
}

/** Says loudly that nobody has built this call yet. */
export async function answerMissing({ method, path }: CallRequest) {
  const error = `The sandbox has no call ${method} ${path}`;
  console.warn(error);
  return refuse(404, { error });
}

async function run(handle: () => unknown, { method, path }: CallRequest): Promise<Answer> {
  try {
    const result = await handle();
    return result instanceof Answer ? result : answer({ json: result });
  } catch (thrown) {
    if (thrown instanceof Answer) return thrown;
    console.error(`${method} ${path} failed:`, thrown);
    return refuse(500, { error: String(thrown) });
  }
}
