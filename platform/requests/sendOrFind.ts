import { isUnanswered } from './RequestError';

/**
 * Sends a change. When no answer comes, `find` asks for what the change was to make: found, it stands for the lost
 * answer. Otherwise the change fails as unanswered, since it may still be under way.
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
    const found = isUnanswered(failure) ? await find().catch(() => undefined) : undefined;
    if (found === undefined) throw failure;
    return found;
  }
}
