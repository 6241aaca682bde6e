import { DAY, gulfDayStart, HOUR, MINUTE } from './dates';
import { makeRandom, type Random } from './random';
import type { Dealer, StoredListing } from './types';

export type ContactKind = 'callphone' | 'showphone' | 'sms' | 'whatsapp' | 'chat';

export type Enquirer = { id: string; firstName: string; lastName: string; email: string; phone: string };

/** One buyer's interest in one ad. */
export type StoredLead = {
  id: string;
  enquirer: Enquirer;
  listing: StoredListing;
  /** The time of the latest contact. */
  at: number;
  /** The latest first. */
  contacts: { kind: ContactKind; at: number }[];
};

/** Sunday first: people look for cars on their days off. */
const WEEK = [1.22, 0.92, 0.84, 0.86, 0.93, 1.06, 1.3];

export const interestOn = (time: number) => WEEK[new Date(time).getUTCDay()]!;

const made = new WeakMap<Dealer, StoredLead[]>();

/** A dealer's leads, the newest first. They are made when first asked for, so that a reset costs nothing. */
export function leadsOf(dealer: Dealer) {
  if (!made.has(dealer)) made.set(dealer, makeLeads(dealer, Date.now()));
  return made.get(dealer)!;
}

const buyer = (id: number, firstName: string, lastName: string, email: string, phone: string): Enquirer => ({
  id: `u-${id}`,
  firstName,
  lastName,
  email,
  phone,
});

const OMAR = buyer(55_120, 'Omar', 'Haddad', 'omar.haddad@mail.example', '+971505550142');
const FATIMA = buyer(55_121, 'فاطمة', 'الزعابي', 'fatima.z@mail.example', '+971525550177');
const PASSER_BY = buyer(55_122, 'unknown', 'Unknown', 'Unknown', 'Unknown');
const PRIYA = buyer(55_123, 'priya', 'unknown', 'priya88@mail.example', 'Unknown');
const DANIEL = buyer(55_124, 'Daniel', 'Okafor-Whitfield', 'd.okafor@mail.example', '055 555 0119 (after 5)');
const MEI = buyer(55_125, 'Mei', 'Tanaka', 'mei.tanaka@mail.example', '+971565550163');

const DELETED = -1;

/** Every dealer's newest leads hold each case that the screens tell apart. `ad` is a place among the listings. */
const FIRST: [who: Enquirer, ad: number, ago: number, kinds: ContactKind[]][] = [
  [OMAR, 0, 4 * MINUTE, ['whatsapp', 'callphone']],
  [FATIMA, 0, 7 * MINUTE, ['sms', 'showphone', 'sms']],
  [PASSER_BY, 1, 9 * MINUTE, ['showphone']],
  [PRIYA, 2, DAY, ['whatsapp']],
  [DANIEL, DELETED, DAY + MINUTE, ['callphone', 'sms']],
  [MEI, 3, DAY + 2 * MINUTE, ['chat']],
  [OMAR, 1, DAY + 3 * MINUTE, ['sms', 'showphone']],
  [FATIMA, 4, DAY + 4 * MINUTE, ['callphone', 'whatsapp']],
  [OMAR, 5, DAY + 5 * MINUTE, ['chat', 'whatsapp']],
];

function makeLeads({ userId, listings }: Dealer, now: number): StoredLead[] {
  const random = makeRandom(userId);
  // An ad that was placed a moment ago has drawn nobody yet.
  const ads = listings.filter(({ posted_at }) => Date.parse(posted_at) < now - 10 * MINUTE);
  if (!ads.length) return [];

  const deleted = { ...ads.at(-1)!, id: random.uuid(), legacy_id: 40_000_000 + userId, thumbnail: '' };
  const first = FIRST.map(([enquirer, ad, ago, kinds]) => ({
    enquirer,
    listing: ad === DELETED ? deleted : ads[ad % ads.length]!,
    // Yesterday's are yesterday's also just after midnight.
    at: Math.max(now - ago, gulfDayStart(now) - DAY),
    kinds,
  }));

  const latest = now - DAY - HOUR;
  const older = ads.filter(({ posted_at }) => Date.parse(posted_at) < latest);
  const enquirers = Array.from({ length: older.length }, (_, i) => drawEnquirer(random, 60_000 + i));
  const postings = older.map(({ posted_at }) => Date.parse(posted_at));
  const earliest = Math.min(...postings);
  const drawTime = (): number => {
    const at = random.whole(earliest, latest);
    return random.chance(interestOn(at) / Math.max(...WEEK)) ? at : drawTime();
  };
  const drawn = older.map(() => {
    const at = drawTime();
    const posted = older.filter((_, i) => postings[i]! <= at);
    // A few cars draw most of the buyers.
    const listing = posted[Math.floor(random.next() ** 2 * posted.length)]!;
    const kinds = Array.from({ length: random.whole(1, 3) }, () => random.weighted(KIND_SHARES));
    return { enquirer: random.pick(enquirers), listing, at, kinds };
  });

  return [...first, ...drawn]
    .map(({ kinds, ...lead }, i) => ({
      ...lead,
      id: `${userId}${String(i).padStart(4, '0')}`,
      contacts: kinds.map((kind, earlier) => ({ kind, at: lead.at - earlier * 11 * MINUTE })),
    }))
    .sort((one, other) => other.at - one.at);
}

const KIND_SHARES = { whatsapp: 36, callphone: 22, showphone: 22, sms: 12, chat: 8 };

const names = (list: string) => list.split(',');

/** First and last names that go together. */
const PEOPLES = [
  [
    names('Ahmed,Khalid,Mariam,Yousef,Noura,Saeed,Hessa,Tariq'),
    names('Al Mansoori,Al Falasi,Khoury,Nasser,Al Ketbi,Darwish'),
  ],
  [
    names('محمد,عبدالله,سلطان,عائشة,راشد,ليلى,حمدان,منى'),
    names('المهيري,الشامسي,النعيمي,الكعبي,السويدي,البلوشي'),
  ],
  [names('Rahul,Anjali,Imran,Sana,Vikram,Bilal'), names('Menon,Sharma,Qureshi,Pillai,Malik')],
  [names('James,Sophie,Elena,Marco,Grace,Paolo'), names('Walker,Reyes,Petrova,Santos,Bennett')],
] as const;

function drawEnquirer(random: Random, id: number) {
  if (random.chance(0.05)) return { ...PASSER_BY, id: `u-${id}` };
  const [firstNames, lastNames] = random.pick(PEOPLES);
  const phone = `+9715${random.pick([0, 2, 4, 5, 6, 8])}${random.whole(1_000_000, 9_999_999)}`;
  const lastName = random.chance(0.06) ? 'unknown' : random.pick(lastNames);
  return buyer(id, random.pick(firstNames), lastName, `buyer${id}@mail.example`, phone);
}
