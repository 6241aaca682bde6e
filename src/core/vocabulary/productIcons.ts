/*
 * Maps slugs of credits and products to a glyph, its colours and, in some tables, the catalogue
 * keys of its wording. One base table holds the looks; the history and consumption tables are
 * built from it when the module loads, by copying a base entry and adding text keys. A change to a
 * base entry therefore reaches the rows derived from it. The tables are plain objects and do not
 * fall back by themselves: an unknown slug gives undefined, and the reader has to take the entry
 * "other" where the table has one.
 */
import type { communityGlyphs, materialGlyphs } from '#/core/glyphs';
import type { TextKey } from '#/core/texts';

interface IconColors {
  /** The glyph, the circle behind it and that circle's border, as colour tokens. */
  color: string;
  bgColor: string;
  borderColor: string;
}

/**
 * The type does not tie the glyph to its set: a Community glyph such as 'camera-outline' compiles
 * without the flag, so whoever adds one must set it too.
 */
export interface ProductIcon extends IconColors {
  /** A glyph of the Material Icons, or of the Material Community Icons where the flag says so. */
  icon: keyof typeof materialGlyphs | keyof typeof communityGlyphs;
  isCommunityIconType?: boolean;
}

/**
 * Builds the three tokens from one scale: 'blue' gives $blue600 on $blue50 with a $blue100 border.
 * The scale is any string, so the compiler does not notice a misspelt one.
 */
const shades = (scale: string): IconColors => ({
  color: `$${scale}600`,
  bgColor: `$${scale}50`,
  borderColor: `$${scale}100`,
});

const yellow = shades('yellow');
const blue = shades('blue');
const green = shades('green');
const teal = shades('teal');
/**
 * The background must come after the spread to win over $grey50; glyph and border keep $grey600
 * and $grey100.
 */
const grey: IconColors = { ...shades('grey'), bgColor: '$singletons100' };

/**
 * "satisfies" checks each entry yet keeps the exact keys, so that the helpers below accept only
 * slugs that exist here. The table must stand above the derived ones, which read it while the
 * module loads.
 */
const base = {
  'premium-ad-credits': { icon: 'star', ...yellow },
  'featured-ad-credits': { icon: 'trending-up', ...blue },
  'monthly-credits': { icon: 'refresh', ...green },
  'cotd-ad-credits': { icon: 'local-fire-department', ...teal },
  'onepackage-renew': { icon: 'directions-car', ...grey },
  'onepackage-refresh': { icon: 'refresh', ...green },
  'onepackage-refresh-featured': { icon: 'refresh', ...green },
  'onepackage-refresh-premium': { icon: 'refresh', ...green },
  'onepackage-price-increase': { icon: 'edit', ...green },
  'onepackage-listing-details-update': { icon: 'edit', ...grey },
  'onepackage-photography': { icon: 'camera-outline', isCommunityIconType: true, ...grey },
  'onepackage-view360': { icon: 'camera-outline', isCommunityIconType: true, ...grey },
  'rental-premium_ads': { icon: 'star', ...yellow },
  'rental-refresh': { icon: 'refresh', ...green },
  'rental-refresh-featured': { icon: 'refresh', ...green },
  'rental-refresh-premium': { icon: 'refresh', ...green },
  'rental-featured_ads': { icon: 'trending-up', ...blue },
  'rental-renew': { icon: 'directions-car', ...grey },
  other: { icon: 'directions-car', ...grey },
} satisfies Record<string, ProductIcon>;

/** Looked up by a slug from outside: a slug without an entry takes that of "other". */
type BySlug<Entry> = Readonly<Record<string, Entry | undefined> & { other: Entry }>;

/** By credit slug or product slug. */
export const VasActionIconsMapping: BySlug<ProductIcon> & Readonly<Record<keyof typeof base, ProductIcon>> =
  base;

export interface TitledProductIcon extends ProductIcon {
  /**
   * A catalogue key and not the translated text: the tables are built once, so finished text would
   * stay in the language of that moment.
   */
  title: TextKey;
  /** Set for products that can run automatically. */
  auto_title?: TextKey;
}

/**
 * Copies the look of one entry under another slug's wording. For example,
 * 'onepackage-refresh-premium' takes the green refresh glyph of 'monthly-credits' with the title
 * 'refresh'. Without an auto_title the property is absent altogether, not present as undefined.
 * The copy is shallow, which suffices because the entries hold only plain values.
 */
const titled = (like: keyof typeof base, title: TextKey, auto_title?: TextKey): TitledProductIcon => ({
  ...base[like],
  title,
  ...(auto_title && { auto_title }),
});

/** The product history of a credit-package listing. */
export const vasHistoryIconMapping: Readonly<Record<string, TitledProductIcon | undefined>> = {
  cotd_ads: titled('cotd-ad-credits', 'cotd_long'),
  featured_ads: titled('featured-ad-credits', 'featured'),
  'used-cars-refresh-limit': titled('monthly-credits', 'refresh'),
  premium_ads: titled('premium-ad-credits', 'premium'),
};

/** Used credits and product rows of one-package and rental accounts. */
export const OpVasHistoryIconMapping: BySlug<TitledProductIcon> = {
  'onepackage-cotd_ads': titled('cotd-ad-credits', 'cotd', 'cotd_long_active'),
  'onepackage-featured_ads': titled('featured-ad-credits', 'featured', 'featued_applied'),
  'onepackage-refresh': titled('monthly-credits', 'refresh', 'refresh_applied'),
  'onepackage-refresh-featured': titled('monthly-credits', 'refresh', 'your_ad_is_live'),
  'onepackage-refresh-premium': titled('monthly-credits', 'refresh', 'your_ad_is_live'),
  'onepackage-premium_ads': titled('premium-ad-credits', 'premium', 'premium_applied'),
  'onepackage-renew': titled('onepackage-renew', 'post_or_renew', 'your_ad_is_live'),
  'onepackage-price-increase': titled('onepackage-price-increase', 'price_increased'),
  'onepackage-listing-details-update': titled('onepackage-listing-details-update', 'listing_details_update'),
  'onepackage-photography': titled('onepackage-photography', 'photography'),
  'rental-premium_ads': titled('rental-premium_ads', 'premium', 'premium_applied'),
  'rental-refresh': titled('rental-refresh', 'refresh', 'refresh_applied'),
  'rental-refresh-featured': titled('rental-refresh-featured', 'refresh', 'your_ad_is_live'),
  'rental-refresh-premium': titled('rental-refresh-premium', 'refresh', 'your_ad_is_live'),
  'rental-featured_ads': titled('rental-featured_ads', 'featured', 'featued_applied'),
  'rental-renew': titled('rental-renew', 'post_or_renew', 'your_ad_is_live'),
  other: titled('other', 'other'),
};

/**
 * Kept apart from the titled icons because the wording differs by place:
 * 'onepackage-refresh-premium' is 'refresh' in the history but 'premium_refresh' here.
 */
export interface ConsumedProductIcon extends ProductIcon {
  /** The product's name within the row's text. */
  productStr: TextKey;
}

/**
 * Works like the helper for titles, but with a single text key. 'onepackage-renew' becomes the
 * grey car with 'listing_ad', while the history calls the same product 'post_or_renew'.
 */
const consumed = (like: keyof typeof base, productStr: TextKey): ConsumedProductIcon => ({
  ...base[like],
  productStr,
});

/** Rows of the credit consumption history. */
export const OpVasCreditConsumptionIconMapping: BySlug<ConsumedProductIcon> = {
  other: consumed('other', 'credits'),
  'onepackage-cotd_ads': consumed('cotd-ad-credits', 'cotd'),
  'onepackage-featured_ads': consumed('featured-ad-credits', 'featured'),
  'onepackage-refresh': consumed('monthly-credits', 'refresh'),
  'onepackage-refresh-featured': consumed('monthly-credits', 'featured_refresh'),
  'onepackage-refresh-premium': consumed('monthly-credits', 'premium_refresh'),
  'onepackage-premium_ads': consumed('premium-ad-credits', 'premium'),
  'onepackage-renew': consumed('onepackage-renew', 'listing_ad'),
  'onepackage-price-increase': consumed('onepackage-price-increase', 'credits_price_increased'),
  'onepackage-listing-details-update': consumed(
    'onepackage-listing-details-update',
    'listing_details_update',
  ),
  'onepackage-photography': consumed('onepackage-photography', 'photography'),
  'onepackage-view360': consumed('onepackage-view360', 'spins_360'),
  'rental-premium_ads': consumed('rental-premium_ads', 'premium'),
  'rental-featured_ads': consumed('rental-featured_ads', 'featured'),
  'rental-refresh': consumed('rental-refresh', 'refresh'),
  'rental-refresh-premium': consumed('rental-refresh-premium', 'premium_refresh'),
  'rental-refresh-featured': consumed('rental-refresh-featured', 'featured_refresh'),
  'rental-renew': consumed('rental-renew', 'listing_ad'),
};

/** The overall credit bar of a one-package account. */
export const OverallCreditMapping = { color: '$green600', bgColor: '$green50' } as const;
