/*
 * Fetches what the credit calculator needs: the lists for its form, the trims of one model, and
 * the calculation itself. Choices are turned into option items on the way, while results keep
 * their received form. Each request takes an abort signal, so the caller can drop one that it no
 * longer needs.
 */
import { entriesWith, type Received } from '@sellvane/platform/requests/received';
import { CREDITS_CALCULATOR_FIELD_OPTIONS, CREDITS_CALCULATOR_GET, FETCH_TRIMS } from '#/core/addresses';
import { answerWith, listOf, read } from '#/core/client';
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

/**
 * Turns { id: 20, name: 'LE' } into { key: '20', text: 'LE' }. Keys are texts because the request
 * sends its ids as texts too.
 */
const optionsOf = (choices: Received<Choice[]> | undefined): OptionItem[] =>
  entriesWith(choices, 'id', 'name').map(({ id, name }) => ({ key: String(id), text: name }));

export async function getFieldOptions(signal: AbortSignal) {
  const answer = await read<CreditCalculatorFieldOptions>(CREDITS_CALCULATOR_FIELD_OPTIONS, signal);
  // The singular names of the answer end here; the returned names must match the state's fields,
  // which are filled from this object by name.
  const { fields } = answerWith(answer, 'fields');
  return {
    models: optionsOf(fields.model),
    emirates: optionsOf(fields.emirates),
    targetMarkets: optionsOf(fields.target_market),
  };
}

export async function getTrims(modelId: string, signal: AbortSignal) {
  return optionsOf(listOf(await read<Choice[]>(FETCH_TRIMS(modelId), signal)));
}

export async function postCalculation(
  request: CreditCalculatorRequest,
  signal: AbortSignal,
): Promise<CreditCalculatorResult[]> {
  const answer = await read<CreditCalculatorResult[]>(CREDITS_CALCULATOR_GET, signal, request);
  // An object in place of the list, such as { success: true }, makes the call fail instead of
  // passing for an empty result.
  return entriesWith(listOf(answer), 'slug');
}
