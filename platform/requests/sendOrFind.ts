import { isUnanswered, kindOf } from './RequestError';

/**
 * Sends a change. When no good answer comes, `find` asks for what the change was to make: found, it stands for the lost
 * answer. A refusal is no proof either: browsers and phones repeat a request whose connection breaks, and a back end
 * that has made the change refuses the repeat.
 *
 *     sendOrFind(() => postBooking(booking), () => findBookingOf(car))
 */
export async function sendOrFind<Result>(
  send: () => Promise<Result>,
  find: () => Promise<Result | undefined>,
): Promise<Result> {
  try {
    return await send();
  } catch (failure) {
    const mayBeMade = isUnanswered(failure) || kindOf(failure) === 'refused';
    const found = mayBeMade ? await find().catch(() => undefined) : undefined;
    if (found === undefined) throw failure;
    return found;
  }
}
