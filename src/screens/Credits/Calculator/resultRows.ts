import { OP_VAS_HISTORY_PRODUCTS } from '#/core/vocabulary';
import type { CreditCalculatorResult } from '#/features/credits/calculatorApi';

export interface ResultRow extends CreditCalculatorResult {
  view360Credits?: number;
}

const { SPIN_PHOTOGRAPHY, VIEW360_PHOTOGRAPHY } = OP_VAS_HISTORY_PRODUCTS;

/** One row for each product, in the answer's order. The 360 spins stand in the photographs' row. */
export function resultRows(results: CreditCalculatorResult[]): ResultRow[] {
  const bySlug = new Map<string, ResultRow>();
  for (const result of results) {
    const row =
      result.slug === VIEW360_PHOTOGRAPHY
        ? { slug: SPIN_PHOTOGRAPHY, view360Credits: result.credits }
        : result;
    bySlug.set(row.slug, { ...bySlug.get(row.slug), ...row });
  }
  return [...bySlug.values()];
}
