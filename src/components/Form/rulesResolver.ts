import type { FieldErrors, Resolver } from 'react-hook-form';

type Texts = Record<string, string>;

/** What a value must be like, and what to say when it is not. */
export type Rule<Values extends Texts> = [
  isKept: (value: string, values: Values) => boolean,
  message: string,
];

export type Rules<Values extends Texts> = { [Field in keyof Values]: Rule<Values>[] };

export const isFilled = (text: string) => text !== '';
export const fits = (pattern: RegExp) => (text: string) => pattern.test(text);

/**
 * Lets a table of rules check a form. Each field shows the first rule that it breaks. The libraries for this weigh more
 * than all forms together, and the app would load them at its start.
 */
export const rulesResolver =
  <Values extends Texts>(rules: Rules<Values>): Resolver<Values> =>
  values => {
    const errors: Record<string, { type: string; message: string }> = {};
    for (const field in rules) {
      const broken = rules[field].find(([isKept]) => !isKept(values[field] ?? '', values));
      if (broken) errors[field] = { type: 'rule', message: broken[1] };
    }
    return Object.keys(errors).length
      ? { values: {}, errors: errors as FieldErrors<Values> }
      : { values, errors: {} };
  };
