import { toLatinDigits } from '../mirror/directed';

/** What was typed, and where the caret stood then. */
export interface Typed {
  text: string;
  caret: number;
}

/** Where the caret belongs in the text that takes the place of the typed one: behind the same digit. */
export function caretAfter({ text, caret }: Typed, rewritten: string) {
  if (caret === text.length) return rewritten.length;
  if (rewritten.length === text.length) return caret;
  // Counted from the end: a zero in front may be gone.
  const following = toLatinDigits(text.slice(caret)).replace(/\D/g, '').length;
  const digits = [...rewritten.matchAll(/\d/g)];
  const last = digits.at(-following - 1);
  return last ? last.index + 1 : (digits[0]?.index ?? rewritten.length);
}
