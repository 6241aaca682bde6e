/*
 * Binds components to the auctions' own translation instance, handed over explicitly, and lets
 * only keys of the English catalogue through.
 */
import { useTranslation } from 'react-i18next';
import type { en } from './en';
import { TranslationManager } from './TranslationManager';

type Catalogue = typeof en;

/**
 * A top-level text gives its name, a group gives `Group.leaf`, such as 'TabBar.logout'.
 */
export type TextKey = {
  [Name in keyof Catalogue]: Catalogue[Name] extends string
    ? Name
    : `${Name}.${keyof Catalogue[Name] & string}`;
}[keyof Catalogue];

export type Translate = (key: TextKey, values?: Record<string, string | number>) => string;

/** The auctions' texts: `const t = useTexts()`. */
export const useTexts = (): Translate =>
  useTranslation(undefined, { i18n: TranslationManager.getInstance() }).t;
