import type { Dealer, InboxNotification } from './types';

type Words = [title: string, description: string];

export type PreferenceGroup = {
  id: number;
  slug: string;
  en: Words;
  ar: Words;
  children?: PreferenceGroup[];
};

const INBOX_SIZE = 27;
const UNREAD = 3;
const SEEN = 4;

/** Every kind of link, again and again, the newest first. */
export function makeInbox({ listings }: Dealer): InboxNotification[] {
  return Array.from({ length: listings.length ? INBOX_SIZE : 0 }, (_, i) => {
    const listing = listings[i % listings.length]!;
    const kinds = kindsAbout(listing.id, `${listing.make} ${listing.model} ${listing.year}`);
    const status = i < UNREAD ? 'unread' : i < UNREAD + SEEN ? 'seen' : 'read';
    return { id: 880_200 - i, status, ...kinds[i % kinds.length]! };
  });
}

const kindsAbout = (listingId: string, car: string): Omit<InboxNotification, 'id' | 'status'>[] => [
  {
    en: ['Some listings expire within a week', 'Renew them to keep receiving leads.'],
    ar: ['إعلانات تنتهي خلال أسبوع', 'جدّدها لتستمر في تلقي الاستفسارات.'],
    link: 'ziredoded://listings?status_type=active&expiry_in_days=7',
  },
  {
    en: [`New lead on ${car}`, 'A buyer has just asked for your number.'],
    ar: [`استفسار جديد على ${car}`, 'طلب أحد المشترين رقم هاتفك للتو.'],
    link: 'ziredoded://leads',
  },
  {
    en: [`${car} is getting noticed`, 'It had twice as many views this week as last.'],
    ar: [`إعلان ${car} يلفت الأنظار`, 'تضاعفت مشاهداته هذا الأسبوع.'],
    link: `ziredoded://listingdetails?listing_uuid=${listingId}`,
  },
  {
    en: ['Your credit statement is ready', 'See what your credits went on this month.'],
    ar: ['كشف رصيدك جاهز', 'اطّلع على استهلاك رصيدك هذا الشهر.'],
    link: 'ziredoded://creditsconsumption',
  },
  {
    en: ['Your package renews soon', 'Check your account details before it does.'],
    ar: ['ستتجدد باقتك قريبًا', 'راجع تفاصيل حسابك قبل التجديد.'],
    link: 'ziredoded://account',
  },
  {
    en: ['Dealer newsletter', 'Used-car prices in Dubai and Sharjah this month.'],
    ar: ['نشرة التجار', 'أسعار السيارات المستعملة في دبي والشارقة هذا الشهر.'],
    link: 'https://sellvane.example/dealers/newsletter',
  },
  {
    en: ['Holiday hours', 'Our support team is back on Monday at 9 AM.'],
    ar: ['مواعيد العطلة', 'يعود فريق الدعم يوم الاثنين في التاسعة صباحًا.'],
    link: '',
  },
  {
    en: ['A listing was rejected', 'See why, and put it right.'],
    ar: ['تم رفض أحد إعلاناتك', 'اعرف السبب وصحّح الإعلان.'],
    link: 'ziredoded://listings?status_type=rejected',
  },
];

export const PREFERENCE_GROUPS: PreferenceGroup[] = [
  {
    id: 1,
    slug: 'account-activity',
    en: ['Account activity', 'What happens to your credits, leads and listings'],
    ar: ['نشاط الحساب', 'كل ما يخص رصيدك واستفساراتك وإعلاناتك'],
    children: [
      {
        id: 11,
        slug: 'account-credits',
        en: ['Credits', 'Low balance and renewals'],
        ar: ['الرصيد', 'انخفاض الرصيد والتجديد'],
      },
      {
        id: 12,
        slug: 'lead-insights',
        en: ['Lead insights', 'New leads and weekly figures'],
        ar: ['ملخص الاستفسارات', 'الاستفسارات الجديدة والأرقام الأسبوعية'],
      },
      {
        id: 13,
        slug: 'listings-updates',
        en: ['Listing updates', 'Rejected and expiring ads'],
        ar: ['تحديثات الإعلانات', 'الإعلانات المرفوضة والمنتهية'],
      },
    ],
  },
  {
    id: 2,
    slug: 'offers',
    en: ['Offers', 'Package deals and new products'],
    ar: ['العروض', 'عروض الباقات والمنتجات الجديدة'],
  },
];

/** The groups that are off until somebody switches them on. */
export const OFF_AT_FIRST = [11, 2];
