import { FAILURE_PAYMENT_FLOW } from '#/core/addresses';
import type { WebviewState } from './webviewState';

export type Outcome = 'paymentFailed' | 'success';

/** What a page's address says about the flow that it belongs to; nothing while the flow goes on. */
export function outcomeOf(
  address: string,
  { checkOnLoadType, closingCondition }: Pick<WebviewState, 'checkOnLoadType' | 'closingCondition'>,
): Outcome | undefined {
  if (checkOnLoadType === 'start' && address.includes(FAILURE_PAYMENT_FLOW)) return 'paymentFailed';
  return closingCondition.every(fragment => address.includes(fragment)) ? 'success' : undefined;
}
