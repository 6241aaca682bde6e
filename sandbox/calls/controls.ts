import type { Fault } from '../faults';
import { refuse } from '../http/answer';
import { type CallRequest, isRecord, textOf } from '../http/request';
import { route } from '../http/route';
import type { Json } from '../realtime/database';
import { voidTokens } from '../tokens';
import type { World } from '../world';
import { packageOf } from '../world/packages';
import type { Refusal } from '../world/types';

const DONE = { success: true };

/**
 * Lays `set` over the account's dealer information: `{ accounts: { auto_agent: { status: 'active' } } }`. Its `refusal`
 * is what the account answers to everything; null wakes a sleeping one.
 */
function changeAccount({ fields }: CallRequest, world: World) {
  const person = world.people.get(textOf(fields.email));
  const dealer = person && world.dealers.get(person.userId);
  if (!dealer) return refuse(404, { error: `There is no account ${textOf(fields.email)}` });

  const { refusal, ...changes } = fields.set as { refusal?: Refusal | null };
  if (refusal !== undefined) dealer.refusal = refusal;
  dealer.information = overlay(dealer.information, changes);
  if (dealer.information.accounts.is_active_auto_agent) {
    // an approved dealer gets a package with the approval
    dealer.information.agent_info ??= packageOf(Date.now(), 50);
  }
  return dealer.information;
}

/** Records are merged; everything else, lists too, is replaced. */
function overlay<T>(value: T, changes: unknown): T {
  if (!isRecord(value) || !isRecord(changes)) return changes as T;
  const merged: Record<string, unknown> = { ...value };
  for (const [key, change] of Object.entries(changes)) merged[key] = overlay(merged[key], change);
  return merged as T;
}

/** What tests, and people who try things out, do to the world. */
export const controlCalls = [
  route('POST', '/sandbox/reset', (_request, world) => {
    world.reset();
    return DONE;
  }),
  route('GET', '/sandbox/requests', (_request, world) => world.requests),
  route('POST', '/sandbox/faults', ({ fields }, world) => {
    if (!textOf(fields.path)) return refuse(400, { error: 'A fault needs the `path` that it hits.' });
    world.faults.add(fields as Fault);
    return DONE;
  }),
  route('POST', '/sandbox/release', (_request, world) => {
    world.faults.release();
    return DONE;
  }),
  route('POST', '/sandbox/expire-tokens', ({ fields }, world) => {
    voidTokens(world, 'access');
    if (fields.refresh) voidTokens(world, 'refresh');
    if (fields.temporary) voidTokens(world, 'temporary');
    return DONE;
  }),
  route('GET', '/sandbox/flags', (_request, world) => world.flags),
  route('POST', '/sandbox/flags', ({ fields }, world) => Object.assign(world.flags, fields)),
  route('POST', '/sandbox/account', changeAccount),
  route('POST', '/sandbox/realtime', ({ fields }, world) => {
    world.realtime.write(textOf(fields.path), (fields.value ?? null) as Json);
    return DONE;
  }),
  route('POST', '/sandbox/push', ({ fields }, world) => ({ listeners: world.push.send(fields) })),
];
