/*
 * Turns listings and their leads into three reports in the language asked for: performance with
 * conversion rates, a summary by rating, and a leaderboard. Performance and leaderboard pick their
 * leads for the given days through `leadsOn`; the summary knows no period. Nothing is stored, so
 * each call computes its report afresh.
 */
import { RATING_TEXTS } from '../listings/visibility';
import type { Rating, StoredListing } from '../world/types';
import { dailyFiguresOf, leadsOn, type Subject, sumOf } from './figures';

type Language = 'en' | 'ar';

const INSIGHTS = {
  click_conversion: {
    en: { name: 'Click conversion', message: 'The share of the people who saw your ads and opened them.' },
    ar: { name: 'معدل النقر', message: 'نسبة من شاهدوا إعلاناتك ثم فتحوها.' },
  },
  lead_conversion: {
    en: {
      name: 'Lead conversion',
      message: 'The share of the people who opened your ads and contacted you.',
    },
    ar: { name: 'معدل الاستفسار', message: 'نسبة من فتحوا إعلاناتك ثم تواصلوا معك.' },
  },
};

const TYPES = {
  premium: { en: 'premium', ar: 'بريميوم' },
  featured: { en: 'featured', ar: 'إعلان مميز' },
  standard: { en: 'standard', ar: 'إعلان عادي' },
};

/** As the quick filters name them. A listing's own page has another Arabic word for the middle one. */
const RATING_NAMES = { ...RATING_TEXTS, is_average_performing: { en: 'Average', ar: 'أداء متوسط' } };

const PLACES = 10;

export function performanceOf(subject: Subject, days: number[], language: Language) {
  const aggregations = dailyFiguresOf(subject, days);
  const { views, clicks, leads } = sumOf(aggregations);
  // Gives a list of one or none, so a rate without a base is left out instead of divided by zero:
  // 13 clicks on 250 views make "5.2%", no views make no entry.
  const insight = (slug: keyof typeof INSIGHTS, part: number, whole: number) =>
    whole ? [{ slug, value: `${((100 * part) / whole).toFixed(1)}%`, ...INSIGHTS[slug][language] }] : [];
  return {
    aggregations,
    insights: [...insight('click_conversion', clicks, views), ...insight('lead_conversion', leads, clicks)],
  };
}

/** The rated listings, as the quick filters of the list find them. */
export function summaryOf(listings: StoredListing[], language: Language) {
  const rated = listings.filter(({ rating }) => rating);
  return (Object.keys(RATING_TEXTS) as Rating[]).map(slug => {
    const count = rated.filter(({ rating }) => rating === slug).length;
    // Each share is rounded by itself, so they need not add up to 100: one listing in each of the
    // three ratings gives 33, 33 and 33. The `|| 1` makes it 0 when nothing is rated.
    return {
      slug,
      name: RATING_NAMES[slug][language],
      count,
      percentage: Math.round((100 * count) / (rated.length || 1)),
    };
  });
}

/** The same leads as the performance has, shared out in three ways. */
export function leaderboardOf({ listings, leads }: Subject, days: number[], language: Language) {
  // One entry per lead, so a listing with three leads is in here three times and counts as three.
  const asked = leadsOn(leads, days).map(({ listing }) => listing);
  // The names come from the leads, so a group that drew none is missing.
  const groupsBy = (nameOf: (listing: StoredListing) => string) =>
    [...new Set(asked.map(nameOf))]
      .map(name => {
        // `count` covers the group's listings with and without leads.
        const countIn = (some: StoredListing[]) => some.filter(listing => nameOf(listing) === name).length;
        return { name, count: countIn(listings), leads: countIn(asked) };
      })
      .sort((a, b) => b.leads - a.leads);
  const ranking = (field: 'make' | 'model') =>
    groupsBy(listing => listing[field])
      .slice(0, PLACES)
      .map((group, i) => ({ rank: i + 1, [field]: group.name, leads: group.leads }));
  // A listing that is both premium and featured counts as premium.
  const typeOf = ({ is_premium, is_featured }: StoredListing) =>
    TYPES[is_premium ? 'premium' : is_featured ? 'featured' : 'standard'][language];
  // The product types are not cut to `PLACES`, so their leads add up to those of the period.
  return {
    by_make: ranking('make'),
    by_model: ranking('model'),
    by_product_type: groupsBy(typeOf).map(({ name, ...figures }) => ({ producttype: name, ...figures })),
  };
}
