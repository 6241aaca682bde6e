import { inOnePiece } from '@sellvane/platform/mirror/directed';
import { createInstance } from 'i18next';
import type { en } from './en';
import { Language, type LanguageCode } from './Language';
import { messages } from './messages';

type Paths<Tree> = {
  [Name in keyof Tree & string]: Tree[Name] extends string
    ? Name
    : Tree[Name] extends string[]
      ? `${Name}.${number}`
      : `${Name}.${Paths<Tree[Name]>}`;
}[keyof Tree & string];

/** Every key of the catalogue, dotted. */
export type TextKey = Paths<typeof en>;

/** Refuses whatever may be a literal that is no key. A key that is only known at run time passes as a plain string. */
type Known<Key extends string> = Key extends string
  ? [Extract<TextKey, Key>] extends [never]
    ? TextKey
    : Key
  : never;

export type FormatMessage = <Key extends string>(
  key: Known<Key>,
  values?: Record<string, string | number>,
) => string;

/** A date, a time or a name; a bare number holds together by itself. */
const isLatinRun = (value: string) => /[^\d.,]/.test(value) && !/[\u0600-\u06FF]/.test(value);

const catalogue = createInstance();

void catalogue.init({
  lng: Language.EN,
  fallbackLng: Language.EN,
  resources: { en: { translation: messages.en }, ar: { translation: messages.ar } },
  initAsync: false,
  nsSeparator: false,
  returnedObjectHandler: (key: string) => key,
  interpolation: { escape: value => (isLatinRun(value) ? inOnePiece(value) : value) },
});

/** Lists ask for the same texts on every row, and a look-up costs a phone about as much as a small view. */
const plainTexts = new Map<string, string>();

/** Sets the language of every text for the rest of the run. Called once, before anything is drawn. */
export function setCatalogueLanguage(language: LanguageCode) {
  void catalogue.changeLanguage(language);
  plainTexts.clear();
}

export const getCatalogueLanguage = () => catalogue.language;

/** As it stands after "in" and "every", where all of our texts have it. */
function daysInArabic(count: number) {
  if (count === 1) return 'يوم واحد';
  if (count === 2) return 'يومين';
  const lastTwo = count % 100;
  if (lastTwo >= 3 && lastTwo <= 10) return `${count} أيام`;
  return lastTwo > 10 ? `${count} يومًا` : `${count} يوم`;
}

/**
 * An Arabic text says "7 يوم" whatever the number, and gets the form that it asks for here. The plural forms of i18next
 * need Intl.PluralRules, which phones lack.
 */
const inflectDays = (text: string) =>
  text.replace(/(\d+) يوم(?![\u0621-\u0652])/g, (_, count) => daysInArabic(Number(count)));

const lookUp = (key: string, values: Record<string, string | number>) =>
  inflectDays(catalogue.t(key, { replace: values, nest: false }));

/** The text of a key in the language of this run. A key without a text gives the key itself. */
export const translate: FormatMessage = (key, values) => {
  if (values) return lookUp(key, values);
  const text = plainTexts.get(key) ?? lookUp(key, {});
  plainTexts.set(key, text);
  return text;
};

/** 12 days */
export const dayCount = (count: number) => inflectDays(`${count} ${translate('days')}`);
