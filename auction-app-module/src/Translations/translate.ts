import type { en } from './en';
import { TranslationManager } from './TranslationManager';

type Catalogue = typeof en;

export type TextKey = {
  [Name in keyof Catalogue]: Catalogue[Name] extends string
    ? Name
    : `${Name}.${keyof Catalogue[Name] & string}`;
}[keyof Catalogue];

/** The auctions' text of a key. Their language is set before anything is drawn, and a change of it starts the app anew. */
export const translate = (key: TextKey, values?: Record<string, string | number>): string =>
  TranslationManager.getInstance().t(key, values);
