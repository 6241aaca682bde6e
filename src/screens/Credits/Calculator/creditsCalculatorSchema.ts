import { fits, type Rules } from '#/components/Form';
import { translate } from '#/core/texts';
import type { CreditCalculatorRequest } from '#/features/credits/calculatorApi';

const PRICES = { least: 2000, most: 99_999_999 };
const FIRST_YEAR = 1921;
const isId = fits(/^[0-9]+(\s[0-9]+)*$/);

export type CalculatorValues = Record<
  'site_id' | 'make_model' | 'trim' | 'year' | 'targetMarkets' | 'price',
  string
>;

/** Next year's models are on sale already. */
export function creditsCalculatorSchema(thisYear: number): Rules<CalculatorValues> {
  const message = (
    name: 'site_id' | 'make_model' | 'trim' | 'year' | 'target_market' | 'price' | 'max_price',
  ) => translate(`account_screen.credits_calculator.fields.validations.${name}`);
  return {
    site_id: [[isId, message('site_id')]],
    make_model: [[isId, message('make_model')]],
    trim: [[isId, message('trim')]],
    year: [[year => Number(year) >= FIRST_YEAR && Number(year) <= thisYear + 1, message('year')]],
    targetMarkets: [[isId, message('target_market')]],
    price: [
      [price => Number(price) >= PRICES.least, message('price')],
      [price => Number(price) <= PRICES.most, message('max_price')],
    ],
  };
}

export const requestOf = (values: CalculatorValues): CreditCalculatorRequest => ({
  model_id: values.make_model,
  trim_id: values.trim,
  year: Number(values.year),
  site_id: values.site_id,
  price: Number(values.price),
  target_market_id: values.targetMarkets,
});

/** The form as it was when it sent this request; without one, the empty form. */
export const valuesOf = (request: CreditCalculatorRequest | null): CalculatorValues => ({
  site_id: request?.site_id ?? '',
  make_model: request?.model_id ?? '',
  trim: request?.trim_id ?? '',
  year: String(request?.year ?? ''),
  targetMarkets: request?.target_market_id ?? '',
  price: String(request?.price ?? ''),
});
