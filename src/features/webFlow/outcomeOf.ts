import {
  BACK_URL_5_PAA_CATEGORY,
  EDIT_COMPLETE_FLOW,
  FAILURE_PAYMENT_FLOW,
  OUT_OF_CAPPED_CREDITS_FLOW,
  OUT_OF_CREDITS_FLOW,
  SUCESSS_PAYMENT_FLOW,
} from '#/core/addresses';
import type { WebviewState } from './webviewState';

/** What pages say beside a flow's own closing markers. The first that fits counts. */
const MARKERS = [
  [OUT_OF_CREDITS_FLOW, 'outOfCredits'],
  [OUT_OF_CAPPED_CREDITS_FLOW, 'overCap'],
  [FAILURE_PAYMENT_FLOW, 'paymentFailed'],
  [EDIT_COMPLETE_FLOW, 'edited'],
  [BACK_URL_5_PAA_CATEGORY, 'categoryPicker'],
] as const;

export type Outcome = (typeof MARKERS)[number][1] | 'success';

/** Pages on the way to a payment name its last page in their query, as the place to return to. */
const PATH_ONLY = [SUCESSS_PAYMENT_FLOW, FAILURE_PAYMENT_FLOW];

/** What a page's address says about the flow that it belongs to; nothing while the flow goes on. */
export function outcomeOf(
  address: string,
  { checkOnLoadType, closingCondition }: Pick<WebviewState, 'checkOnLoadType' | 'closingCondition'>,
): Outcome | undefined {
  const withoutQuery = address.replace(/[?#].*/, '');
  const holds = (marker: string) => (PATH_ONLY.includes(marker) ? withoutQuery : address).includes(marker);

  const marked = checkOnLoadType === 'start' ? MARKERS.find(([marker]) => holds(marker)) : undefined;
  return marked?.[1] ?? (closingCondition.every(holds) ? 'success' : undefined);
}
