import { entriesWith, type Received } from '@sellvane/platform/requests/received';
import {
  CREDITS_CALCULATOR_FIELD_OPTIONS,
  CREDITS_CALCULATOR_GET,
  FETCH_TRIMS,
  getBaseUrl,
} from '#/core/addresses';
import { answerWith, fetchNext, listOf, question } from '#/core/client';
import type { OptionItem } from '#/core/vocabulary';

interface Choice {
  id: number;
  name: string;
}

interface CreditCalculatorFieldOptions {
  fields: Record<'model' | 'emirates' | 'target_market', Choice[]>;
}

export interface CreditCalculatorRequest {
  model_id: string;
  trim_id: string;
  year: number;
  site_id: string;
  price: number;
  target_market_id: string;
}

export interface CreditCalculatorResult {
  slug: string;
  credits?: number;
  /** What the refresh costs that goes with the product. */
  credits_required_for_refresh?: number;
}

const optionsOf = (choices: Received<Choice[]> | undefined): OptionItem[] =>
  entriesWith(choices, 'id', 'name').map(({ id, name }) => ({ key: String(id), text: name }));

export async function getFieldOptions() {
  const address = getBaseUrl(CREDITS_CALCULATOR_FIELD_OPTIONS);
  const { fields } = answerWith(await fetchNext<CreditCalculatorFieldOptions>(address), 'fields');
  return {
    models: optionsOf(fields.model),
    emirates: optionsOf(fields.emirates),
    targetMarkets: optionsOf(fields.target_market),
  };
}

export async function getTrims(modelId: string) {
  return optionsOf(listOf(await fetchNext<Choice[]>(getBaseUrl(FETCH_TRIMS(modelId)))));
}

export async function postCalculation(request: CreditCalculatorRequest): Promise<CreditCalculatorResult[]> {
  const answer = await fetchNext<CreditCalculatorResult[]>(
    getBaseUrl(CREDITS_CALCULATOR_GET),
    question(request),
  );
  return entriesWith(listOf(answer), 'slug');
}
