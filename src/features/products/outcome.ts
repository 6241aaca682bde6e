import { translate } from '#/core/texts';
import { OP_MESSAGE_TYPE } from '#/core/vocabulary';
import { type Boost, BOOST_WORDS } from './products';

/** What became of an action, as its last dialog tells it. */
export interface OpsOutcome {
  type: keyof typeof OP_MESSAGE_TYPE;
  message: string;
}

export const succeeded = (message: string): OpsOutcome => ({ type: OP_MESSAGE_TYPE.SUCCESS, message });
export const failed = (message: string): OpsOutcome => ({ type: OP_MESSAGE_TYPE.FAILURE, message });

/** The outcome of a product that `done` of `total` listings got: one at least. */
export function changeApplyProductMessage(product: Boost, done: number, total: number): OpsOutcome {
  const word = BOOST_WORDS[product];
  if (done === total) return succeeded(translate(`listing_${word}_success`));
  return {
    type: OP_MESSAGE_TYPE.PARTIAL,
    message: translate(`listing_${word}_partial`, { failed: `${total - done}`, total: `${total}` }),
  };
}
