/*
 * Checks the two catalogues against each other and the `TranslationManager` against both. The
 * catalogues are first flattened into maps from dotted key to text, so that missing keys, edge
 * blanks and looked-up texts can be compared one by one. The tests share one manager, whose
 * language has to be set before a text is asked for.
 */
import { AVAILABLE_LANGUAGES } from './localeResources';
import { TranslationManager } from './TranslationManager';

type Catalogue = Record<string, string | Record<string, string>>;

/**
 * Goes one level deep: `{ TabBar: { logout: 'Out' } }` gives `['TabBar.logout', 'Out']`, and a
 * top-level text keeps its bare name.
 */
const flat = (catalogue: Catalogue) =>
  Object.entries(catalogue).flatMap(([name, item]) =>
    typeof item === 'string'
      ? [[name, item] as const]
      : Object.entries(item).map(([leaf, text]) => [`${name}.${leaf}`, text] as const),
  );

const english = new Map(flat(AVAILABLE_LANGUAGES.en));
const arabic = new Map(flat(AVAILABLE_LANGUAGES.ar));
const auctions = TranslationManager.getInstance();

// A language left behind by one test would otherwise decide the texts of the next.
afterEach(() => auctions.changeLanguage('en'));

it('has every text in Arabic but for two, with the same blanks at both ends', () => {
  expect([...english.keys()].filter(key => !arabic.has(key))).toEqual(['TabBar.logout', 'PhoneNo']);
  const blanks = (text: string) => [text.startsWith(' '), text.endsWith(' ')];
  // Nothing follows the amount of the admin fee.
  const joined = [...arabic].filter(([key]) => key !== 'OfferDetail.willBeCharged');
  for (const [key, text] of joined)
    expect([key, ...blanks(text)]).toEqual([key, ...blanks(english.get(key)!)]);
});

it.each(['en', 'ar'])('finds the text of every key, also of keys that hold points (%s)', async language => {
  await auctions.changeLanguage(language);
  // Arabic is spread last and wins; a key that only English has keeps its English text, which is
  // the expected fallback.
  const texts = language === 'ar' ? new Map([...english, ...arabic]) : english;
  expect([...texts.keys()].filter(key => auctions.t(key) !== texts.get(key))).toEqual([]);
});

it('names the tabs apart, as the names are their routes', () => {
  for (const { TabBar } of Object.values(AVAILABLE_LANGUAGES)) {
    // A set drops repeats, so two tabs with one name make it smaller than the number of keys.
    expect(new Set(Object.values(TabBar)).size).toBe(Object.keys(TabBar).length);
  }
});

it('speaks English where it has no texts, and gives an unknown key back', async () => {
  await auctions.changeLanguage('fr');
  expect(auctions.t('OfferDetail.currentBid')).toBe('Current Bid');
  expect(auctions.t('No such text. Really: none')).toBe('No such text. Really: none');
});
