import type { Fault } from '../faults';
import { textOf } from '../http/request';
import { refuse, route } from '../http/route';
import type { Json } from '../realtime/database';
import { voidTokens } from '../tokens';

/** What tests, and people who try things out, do to the world. */
export const controlCalls = [
  route('POST', '/sandbox/reset', (_request, world) => {
    world.reset();
    return { success: true };
  }),
  route('GET', '/sandbox/requests', (_request, world) => world.requests),
  route('POST', '/sandbox/faults', ({ fields }, world) => {
    if (!textOf(fields.path)) return refuse(400, { error: '`path` is missing' });
    world.faults.add(fields as Fault);
    return { success: true };
  }),
  route('POST', '/sandbox/expire-tokens', ({ fields }, world) => {
    voidTokens(world, 'access');
    if (fields.refresh) voidTokens(world, 'refresh');
    if (fields.temporary) voidTokens(world, 'temporary');
    return { success: true };
  }),
  route('GET', '/sandbox/flags', (_request, world) => world.flags),
  route('POST', '/sandbox/flags', ({ fields }, world) => Object.assign(world.flags, fields)),
  route('POST', '/sandbox/account', ({ fields }, world) => {
    const person = world.people.get(textOf(fields.email));
    const dealer = person && world.dealers.get(person.userId);
    if (!dealer) return refuse(404, { error: `no account ${textOf(fields.email)}` });
    return dealer;
  }),
  route('POST', '/sandbox/realtime', ({ fields }, world) => {
    world.realtime.write(textOf(fields.path), fields.value as Json);
    return { success: true };
  }),
  route('POST', '/sandbox/push', ({ fields }, world) => ({ delivered: world.push.send(fields) })),
];
