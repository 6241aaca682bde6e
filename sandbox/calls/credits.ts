import { creditsOf } from '../credits/ledger';
import { textOf, type CallRequest } from '../http/request';
import { refuse, route } from '../http/route';
import type { World } from '../world';

/** Changes an allowance, so that just so many credits are left of it. */
function leaveCredits({ fields }: CallRequest, world: World) {
  const dealer = world.dealers.get(world.people.get(textOf(fields.email))?.userId ?? 0);
  const pick = (credits: ReturnType<typeof creditsOf>) =>
    Array.isArray(credits) ? credits.find(({ slug }) => slug === fields.bucket) : credits;
  const allowance = pick(dealer?.information.agent_info?.credits);
  const counted = dealer && pick(creditsOf(dealer, Date.now()));
  if (!allowance || !counted) return refuse(404, { error: 'There is no such account or bucket.' });
  allowance.total = counted.used + Number(fields.left);
  return { success: true };
}

export const creditCalls = [route('POST', '/sandbox/credits', leaveCredits)];
