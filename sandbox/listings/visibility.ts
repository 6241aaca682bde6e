/*
 * Makes up the performance figures and the product history of a listing from its own fields.
 * Nothing is random or stored, so the same listing, language and time give the same answer.
 * `visibilityOf` derives rank, advice and current product from the rating and legacy id, and
 * `productHistoryOf` rebuilds past, running and booked products from dates and flags.
 */
import { dateTime, DAY } from '../world/dates';
import type { Rating, StoredListing } from '../world/types';

/** The rating as the back end words it in each language. */
export const RATING_TEXTS: Record<Rating, { en: string; ar: string }> = {
  is_high_performing: { en: 'High Performing', ar: 'أداء جيد' },
  is_average_performing: { en: 'Average', ar: 'متوسطة' },
  is_low_performing: { en: 'Needs Attention', ar: 'أداء ضعيف' },
};

/**
 * Shares of the field, where a smaller one is a better rank. The ranges do not overlap, so a rank
 * fits its rating.
 */
const RANK_RANGES: Record<Rating, [from: number, to: number]> = {
  is_high_performing: [0.02, 0.25],
  is_average_performing: [0.3, 0.65],
  is_low_performing: [0.7, 0.98],
};

const ACTIONS = {
  premium: {
    en: { message: 'Apply Premium', description: 'Premium listings get up to 5x more views.' },
    ar: { message: 'ترقية إلى بريميوم', description: 'تحصل إعلانات بريميوم على مشاهدات أكثر بخمس مرات.' },
  },
  feature: {
    en: { message: 'Apply Featured', description: 'Featured listings get up to 3x more views.' },
    ar: {
      message: 'ترقية إلى إعلان مميز',
      description: 'تحصل الإعلانات المميزة على مشاهدات أكثر بثلاث مرات.',
    },
  },
  refresh: {
    en: { message: 'Refresh now', description: 'Bring this listing back to the top of the results.' },
    ar: { message: 'تحديث الآن', description: 'أعد هذا الإعلان إلى أعلى النتائج.' },
  },
};

/** How a listing stands among others of its make and model, and what would help. Empty where the market is too thin. */
export function visibilityOf(listing: StoredListing, language: 'en' | 'ar') {
  const { rating, legacy_id } = listing;
  if (!rating) return {};
  // Between 40 and 199, fixed by the legacy id.
  const others = 40 + (legacy_id % 160);
  const [from, to] = RANK_RANGES[rating];
  // The id's last digit picks a point in the range. For id 1234 with a high rating, there are 154
  // others and the share is 0.02 + 0.4 × 0.23 = 0.112, which gives 17.2 and so rank 17.
  const rank = Math.max(1, Math.round(others * (from + ((legacy_id % 10) / 10) * (to - from))));
  // May be null, and then the answer carries null in place of a product with its texts.
  const action = nextBestAction(listing);
  return {
    rank_text: language === 'ar' ? `${rank} من ${others}` : `${rank} of ${others}`,
    rating: RATING_TEXTS[rating][language],
    next_best_action: action && { product: action, ...ACTIONS[action][language] },
    applied_product: appliedProduct(listing),
  };
}

/**
 * A high performer is only ever told to refresh. A low one is pointed to premium first and to
 * featured if premium is not possible; an average one is offered featured alone.
 */
function nextBestAction({ rating, can_premium, can_feature, can_refresh }: StoredListing) {
  if (rating === 'is_high_performing') return can_refresh ? 'refresh' : null;
  if (rating === 'is_low_performing' && can_premium) return 'premium';
  return can_feature ? 'feature' : null;
}

function appliedProduct({ is_premium, is_featured }: StoredListing) {
  // Premium wins when a listing has both.
  if (is_premium) return { name: 'Premium' };
  return is_featured ? { name: 'Featured' } : null;
}

type HistoryEntry = {
  product?: string;
  active: boolean;
  active_today?: boolean;
  scheduled?: string;
  created_on?: string;
  expiry_on?: string;
};

/** Every paid product that the listing has had, has, or will have. */
export function productHistoryOf(listing: StoredListing, now: number) {
  const { posted_at, refreshed_at, products_info, is_premium, is_featured } = listing;
  // The day in UTC, as the first ten characters of the ISO text. Booked slots must have the same
  // form, or `active_today` would not recognise them.
  const today = new Date(now).toISOString().slice(0, 10);
  // The booked slots do not say that a listing is active now, so today is put before them.
  const days = listing.is_cotd_active ? [today, ...listing.cotd_booked_slots] : listing.cotd_booked_slots;
  // An empty product expiry falls back to the listing's own. The start is taken from the last
  // refresh.
  const running = (product: string, expiry_on: string): HistoryEntry => ({
    product,
    active: true,
    created_on: refreshed_at,
    expiry_on: expiry_on || listing.expiry_date,
  });
  const usage = refreshDays(Date.parse(posted_at), Date.parse(refreshed_at)).map<HistoryEntry>(time => ({
    product: 'used-cars-refresh-limit',
    active: false,
    created_on: dateTime(time),
  }));
  return {
    cotd_schedule_history: days.map<HistoryEntry>(day => ({
      scheduled: `${day}T00:00:00Z`,
      active: false,
      active_today: day === today,
    })),
    active_products: [
      ...(is_premium ? [running('premium_ads', products_info.premium_expires_on)] : []),
      ...(is_featured ? [running('featured_ads', products_info.featured_expires_on)] : []),
    ],
    credit_usage_history: { results: usage, total_results: usage.length },
  };
}

/** The last refresh and the ones before it, a week apart, back to the day of posting. */
function refreshDays(posted: number, refreshed: number) {
  // Posted on 1 March and refreshed on the 20th, 19 days hold 2 whole weeks, so there are 3
  // entries: the 20th, 13th and 6th.
  const weeks = Math.floor((refreshed - posted) / (7 * DAY));
  // A gap of ten seconds or less counts as the posting itself, so a listing that was never
  // refreshed has no usage.
  const hasRefreshed = refreshed - posted > 10_000;
  return hasRefreshed ? Array.from({ length: weeks + 1 }, (_, i) => refreshed - i * 7 * DAY) : [];
}
