/*
 * Supplies the credit calculator with its choices and its results. Models and trims are built once
 * from the list of cars, places come in two languages, and the credits are taken from the shared
 * price rules.
 */
import { CAR_MAKES } from '../world/cars';
import { creditsFor, type Product, slugOf } from './prices';

/**
 * Ids come from the position in the list, so reordering the names changes what an id means.
 */
const choices = (names: string[], firstId: number) => names.map((name, i) => ({ id: firstId + i, name }));

/**
 * Trim ids start at a hundred times the model's id: model 12 has 1200, 1201 and so on. They stay
 * distinct between models as long as none has more than a hundred trims.
 */
const MODELS = CAR_MAKES.flatMap(make =>
  make.models.map(({ id, name, trims }) => ({
    id,
    name: `${make.name} ${name}`,
    trims: choices(trims, id * 100),
  })),
);

/**
 * Both languages must keep the same order, because the ids are counted from it: Dubai is 2 in
 * either.
 */
const PLACES = {
  en: {
    emirates: ['Dubai', 'Abu Dhabi', 'Sharjah', 'Ajman', 'Ras Al Khaimah', 'Fujairah', 'Umm Al Quwain'],
    markets: ['UAE', 'Export only'],
  },
  ar: {
    emirates: ['دبي', 'أبوظبي', 'الشارقة', 'عجمان', 'رأس الخيمة', 'الفجيرة', 'أم القيوين'],
    markets: ['الإمارات', 'للتصدير فقط'],
  },
};

export const fieldOptions = (language: 'en' | 'ar') => ({
  model: MODELS.map(({ id, name }) => ({ id, name })).sort((one, other) =>
    one.name.localeCompare(other.name),
  ),
  emirates: choices(PLACES[language].emirates, 2),
  target_market: choices(PLACES[language].markets, 71),
});

/**
 * Compares as text, so the id must be passed as a string; a number finds nothing and gives
 * undefined.
 */
export const trimsOf = (modelId: unknown) => MODELS.find(({ id }) => String(id) === modelId)?.trims;

/** In the order of the results, each with the refresh that goes with it. */
const PRICED: [product: Product, refresh?: Product][] = [
  ['renew'],
  ['premium_ads', 'refresh-premium'],
  ['featured_ads', 'refresh-featured'],
  ['refresh'],
  ['cotd_ads'],
  ['photography'],
  ['view360'],
];

/** What an ad for such a car would really be charged. */
export const calculate = (car: { price: number }) =>
  PRICED.map(([product, refresh]) => ({
    slug: slugOf(product, false),
    credits: creditsFor(product, car),
    credits_required_for_refresh: refresh ? creditsFor(refresh, car) : 0,
  }));
