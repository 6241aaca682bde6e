import type { OpsCreditsData } from '../onePackage/quoteApi';
import type { OpsVasPayload } from '../opsDialogState';
import { AUTOMATIC } from '../products';

export interface SheetContent {
  /** The price, or the question whether something automatic shall stop. */
  body: 'quote' | 'disableQuestion';
  /** What stands under the price. */
  box?: 'switch' | 'schedule' | 'shortage';
  /** Without it the sheet can only be closed. */
  button?: 'apply_for' | 'publish_for' | 'common.continue' | 'enable' | 'disable';
}

type Operation = Pick<OpsVasPayload, 'product' | 'listings' | 'isAutoFlow'>;

/** Whether the one listing applies the product by itself already. Of several, none counts. */
export const isAutomatic = ({ product, listings }: Operation) =>
  product !== 'cotd' &&
  listings.length === 1 &&
  Boolean(listings[0]?.products_info?.[AUTOMATIC[product].flag]);

export function sheetContent(
  operation: Operation,
  { requiredCredits, totalCredits }: Pick<OpsCreditsData, 'requiredCredits' | 'totalCredits'>,
): SheetContent {
  // A switch costs nothing now, so it needs no credits.
  if (operation.isAutoFlow) {
    return isAutomatic(operation)
      ? { body: 'disableQuestion', button: 'disable' }
      : { body: 'quote', box: 'schedule', button: 'enable' };
  }
  if (totalCredits < requiredCredits) return { body: 'quote', box: 'shortage' };
  if (operation.product === 'cotd') return { body: 'quote', button: 'common.continue' };
  return {
    body: 'quote',
    box: 'switch',
    button: operation.product === 'renew' ? 'publish_for' : 'apply_for',
  };
}
