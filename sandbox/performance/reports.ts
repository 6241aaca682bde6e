import { RATING_TEXTS } from '../listings/visibility';
import type { Rating, StoredListing } from '../world/types';
import { dailyFiguresOf, sumOf } from './figures';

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
  featured: { en: 'featured', ar: 'مميز' },
  standard: { en: 'standard', ar: 'عادي' },
};

const PLACES = 10;

export function performanceOf(listings: StoredListing[], days: number[], language: Language) {
  const aggregations = dailyFiguresOf(listings, days);
  const { views, clicks, leads } = sumOf(aggregations);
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
    return {
      slug,
      name: RATING_TEXTS[slug][language],
      count,
      percentage: Math.round((100 * count) / (rated.length || 1)),
    };
  });
}

/** The same leads as the performance has, shared out in three ways. */
export function leaderboardOf(listings: StoredListing[], days: number[], language: Language) {
  const groupsBy = (nameOf: (listing: StoredListing) => string) =>
    [...new Set(listings.map(nameOf))]
      .map(name => {
        const group = listings.filter(listing => nameOf(listing) === name);
        return { name, count: group.length, leads: sumOf(dailyFiguresOf(group, days)).leads };
      })
      .filter(({ leads }) => leads > 0)
      .sort((a, b) => b.leads - a.leads);
  const ranking = (field: 'make' | 'model') =>
    groupsBy(listing => listing[field])
      .slice(0, PLACES)
      .map(({ name, leads }, i) => ({ rank: i + 1, [field]: name, leads }));
  const typeOf = ({ is_premium, is_featured }: StoredListing) =>
    TYPES[is_premium ? 'premium' : is_featured ? 'featured' : 'standard'][language];
  return {
    by_make: ranking('make'),
    by_model: ranking('model'),
    by_product_type: groupsBy(typeOf).map(({ name, ...figures }) => ({ producttype: name, ...figures })),
  };
}
