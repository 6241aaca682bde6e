/*
 * Serves the plain pages that the app links to: terms, privacy, password reset, the credits
 * tutorial and public ads. The articles share one handler that picks title and text by name and
 * language, while the privacy page adds links and the ad page looks its listing up in the world.
 * All but the last only read the constant texts.
 */
import { refuse } from '../http/answer';
import type { CallRequest } from '../http/request';
import { route } from '../http/route';
import type { World } from '../world';
import { html, type Language, page } from './html';
import { languageOf } from './visitor';

/**
 * Both languages need the same keys, since handlers look up a name without checking it. `as const`
 * keeps each pair a tuple of title and text.
 */
const TERMS = {
  en: {
    terms: ['Terms of use', 'These terms govern the use of Sellvane by dealers of the United Arab Emirates.'],
    privacy: ['Privacy policy', 'We keep only what your account needs, and never sell it.'],
    auction: ['Vehicle auction terms', 'A bid is binding. The security deposit is refundable.'],
    reset: ['Reset your password', 'We will send you a link to choose a new one.'],
    tutorial: ['Credits tutorial', 'The video that explains credits plays here.'],
    ours: 'Cookies',
    outside: 'The regulator',
  },
  ar: {
    terms: ['شروط الاستخدام', 'تنظم هذه الشروط استخدام معارض السيارات في الإمارات لمنصة سيلفاين.'],
    privacy: ['سياسة الخصوصية', 'نحتفظ فقط بما يحتاجه حسابك ولا نبيعه أبدًا.'],
    auction: ['شروط مزاد المركبات', 'المزايدة ملزمة. مبلغ التأمين قابل للاسترداد.'],
    reset: ['إعادة تعيين كلمة المرور', 'سنرسل لك رابطًا لاختيار كلمة مرور جديدة.'],
    tutorial: ['شرح الرصيد', 'هنا يُعرض الفيديو الذي يشرح الرصيد.'],
    ours: 'ملفات تعريف الارتباط',
    outside: 'الجهة المنظمة',
  },
} as const;

/**
 * Returns a handler for one article, so the routes differ only in the name they pass. The language
 * is read anew from each request.
 */
const article = (name: 'terms' | 'auction' | 'reset' | 'tutorial') => (request: CallRequest) => {
  const language = languageOf(request);
  const [title, text] = TERMS[language][name];
  return page(language, title, html`<p>${text}</p>`);
};

/** One link stays inside the app and one leaves it. */
function privacy(request: CallRequest) {
  const language = languageOf(request);
  const texts = TERMS[language];
  const [title, text] = texts.privacy;
  // The first link leads back to this same page in the same language, with a query added; the
  // second goes to another host.
  return page(
    language,
    title,
    html`<p>${text}</p>
      <a href="/${language}/privacy/?app=sellvane_cars&section=cookies">${texts.ours}</a><br />
      <a href="https://regulator.example/">${texts.outside}</a>`,
  );
}

/** An ad as buyers see it. */
function publicAd(request: CallRequest & { params: { id: string } }, world: World) {
  // An ad's address does not name its dealer, so the dealers are searched in turn until one has
  // the listing.
  for (const { listings } of world.dealers.values()) {
    // The id in the path is text and the legacy id is turned into text to match: "007" does not
    // find 7.
    const listing = listings.find(({ legacy_id }) => String(legacy_id) === request.params.id);
    if (!listing) continue;
    const { title, thumbnail, price, kilometers } = listing;
    // The ad is always in English. The image is a nested template, so its markup is kept while the
    // address inside it is escaped; without a thumbnail, an empty text takes its place.
    return page(
      'en',
      title,
      html`${thumbnail ? html`<img src="${thumbnail}" alt="" />` : ''}
        <p>AED ${price.toLocaleString('en')} · ${kilometers.toLocaleString('en')} km</p>`,
    );
  }
  // Reached only when no dealer has the id.
  return refuse(404, { detail: 'Not found' });
}

const LANGUAGES: Language[] = ['en', 'ar'];

/**
 * Some paths have no language prefix, so the handlers ask `languageOf` and are not told the
 * language by the route.
 */
export const informationPages = [
  ...LANGUAGES.flatMap(language => [
    route('GET', `/${language}/terms`, article('terms')),
    route('GET', `/${language}/privacy/`, privacy),
    route('GET', `/${language}/credits-tutorial/`, article('tutorial')),
  ]),
  route('GET', '/vehicle-auction-terms/', article('auction')),
  route('GET', '/ar/vehicle-auction-terms/', article('auction')),
  route('GET', '/accounts/password/reset/', article('reset')),
  route('GET', '/ads/{id}/', publicAd),
];
