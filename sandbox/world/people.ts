import { DAY, dateTime } from './dates';
import { makeListings } from './listings';
import type {
  AgencyAccount,
  AgentRecord,
  AuctionProfile,
  CreditBucket,
  Dealer,
  DealerInformation,
  DocumentCode,
  PackageCredits,
  Person,
  Refusal,
} from './types';

export const PASSWORD = 'sandbox';
export const MANAGER = {
  name: 'Layla Haddad',
  mobile: '+971501234567',
  email: 'layla.haddad@sellvane.example',
};
export const AGREEMENT_CODE = 'v4';

type Seed = { people: Person[]; dealers: Dealer[] };

type Row = {
  email: string;
  person: string;
  business?: string;
  isStaff?: boolean;
  isRentalAgent?: boolean;
  signInRefusal?: Refusal;
  refusal?: Refusal;
  agencies?: AgencyAccount[];
  information: (agent: AgentRecord, now: number) => DealerInformation;
  listings?: number;
};

/** Everybody who can sign in, with the dealer account that is their own. */
export function makePeople(now: number): Seed {
  const agencies = makeAgencies(now);
  const accounts = agencies.map(({ account }) => account);
  const seed: Seed = { people: [], dealers: agencies.map(({ dealer }) => dealer) };
  rows(accounts).forEach((row, i) => {
    const userId = 4_821_701 + i * 16;
    const phone = `+97150${String(2_214_300 + i * 7_919).padStart(7, '0')}`;
    seed.people.push({
      userId,
      email: row.email,
      password: PASSWORD,
      name: row.person,
      phone,
      isStaff: row.isStaff ?? false,
      isRentalAgent: row.isRentalAgent ?? false,
      refusal: row.signInRefusal ?? null,
      agencies: row.agencies ?? [],
    });
    const agent = agentRecord({ id: 5512 + i, name: row.business ?? row.person, email: row.email, phone });
    seed.dealers.push({
      userId,
      information: row.information(agent, now),
      refusal: row.refusal ?? null,
      documents: [],
      listings: makeListings({
        seed: 71 + i,
        count: row.listings ?? 0,
        now,
        firstLegacyId: 48_213_907 + i * 100_000,
        automaticProducts: row.email !== 'credits@sandbox.example',
        rental: row.isRentalAgent,
      }),
    });
  });
  return seed;
}

const hibernated: Refusal = { error_code: 40001, representative: { mobile: MANAGER.mobile } };

const rows = (agencies: AgencyAccount[]): Row[] => [
  {
    email: 'dealer@sandbox.example',
    person: 'Khalid Rahman',
    business: 'Palm Gate Motors',
    listings: 1240,
    information: (agent, now) => activeDealer(agent, packageOf(now, 1240), auctionProfile(7311, 'active')),
  },
  {
    email: 'credits@sandbox.example',
    person: 'Mariam Al Suwaidi',
    business: 'Al Noor Used Cars',
    listings: 57,
    information: (agent, now) => activeDealer(agent, bucketsOf(now, 57), null),
  },
  {
    email: 'employee@sandbox.example',
    person: 'Rashid Menon',
    agencies,
    information: () => stranger(),
  },
  {
    email: 'single@sandbox.example',
    person: 'Aisha Karim',
    agencies: agencies.slice(0, 1),
    information: () => stranger(),
  },
  {
    email: 'rental@sandbox.example',
    person: 'Omar Haddad',
    business: 'Marina Rent a Car',
    isRentalAgent: true,
    listings: 64,
    information: (agent, now) => rentalAgent(agent, packageOf(now, 64)),
  },
  {
    email: 'bidder@sandbox.example',
    person: 'Yousef Nasser',
    information: agent =>
      profile({ ...agent, status: 'inactive' }, { active: false, auction: auctionProfile(7316, 'active') }),
  },
  {
    email: 'agreement@sandbox.example',
    person: 'Hessa Al Mazrouei',
    business: 'Desert Rose Cars',
    listings: 38,
    information: (agent, now) =>
      activeDealer(agent, packageOf(now, 38), {
        ...auctionProfile(7317, 'active'),
        active_agreement_code: 'v3',
      }),
  },
  {
    email: 'deposit@sandbox.example',
    person: 'Tariq Aziz',
    business: 'Falcon Auto Gallery',
    listings: 42,
    information: (agent, now) =>
      activeDealer(agent, packageOf(now, 42), auctionProfile(7318, 'payment_pending')),
  },
  {
    email: 'staff@staff.example',
    person: 'Nadia Farouk',
    isStaff: true,
    agencies,
    information: () => stranger(),
  },
  {
    email: 'hibernated@sandbox.example',
    person: 'Saeed Darwish',
    signInRefusal: hibernated,
    information: () => stranger(),
  },
  {
    email: 'asleep@sandbox.example',
    person: 'Fatima Zahra',
    business: 'Oasis Motors',
    refusal: hibernated,
    listings: 24,
    information: (agent, now) => activeDealer(agent, packageOf(now, 24), null),
  },
  {
    email: 'dormant@sandbox.example',
    person: 'Imran Qureshi',
    business: 'Silver Line Cars',
    information: agent => profile({ ...agent, representative: null }, { active: false }),
  },
  { email: 'new@sandbox.example', person: 'Lina Barakat', information: () => stranger() },
  {
    email: 'documents@sandbox.example',
    person: 'Hamad Al Ketbi',
    business: 'Al Ketbi Motors',
    information: agent =>
      profile(withDocuments({ ...agent, status: 'inactive' }, ['TL', 'EF', 'EB']), { active: false }),
  },
  {
    email: 'review@sandbox.example',
    person: 'Sunita Rao',
    business: 'Blue Coast Autos',
    information: agent => profile({ ...agent, status: 'verification_pending' }, { active: false }),
  },
  {
    email: 'rejected@sandbox.example',
    person: 'George Khoury',
    business: 'Cedar Cars',
    information: agent => profile({ ...agent, status: 'rejected' }, { active: false }),
  },
  {
    email: 'refused@sandbox.example',
    person: 'Peter Lang',
    signInRefusal: { error_code: 40002 },
    information: () => stranger(),
  },
];

type AgentNames = { id: number; name: string; email: string; phone: string };

function agentRecord({ id, name, email, phone }: AgentNames): AgentRecord {
  return withDocuments(
    {
      status: 'active',
      agent_type: 'D',
      document_status: { uploaded: {}, remaining: [] },
      representative: MANAGER,
      name,
      name_en: name,
      email,
      phone_number: phone,
      logo: '',
      agent: { id, name },
    },
    [],
  );
}

export function withDocuments(agent: AgentRecord, remaining: DocumentCode[]): AgentRecord {
  const codes: DocumentCode[] = ['EF', 'EB', 'TL'];
  const held = codes.filter(code => !remaining.includes(code));
  return {
    ...agent,
    document_status: {
      uploaded: Object.fromEntries(held.map(code => [code, { status: 'uploaded' }])),
      remaining,
    },
  };
}

export const auctionProfile = (id: number, status: string): AuctionProfile => ({
  id,
  status,
  active_agreement_code: AGREEMENT_CODE,
  latest_auction_agreement_version: AGREEMENT_CODE,
});

/** Signed in, but without any profile of their own. */
export const stranger = (): DealerInformation => ({
  accounts: {
    agent_profile_exists: false,
    is_active_auto_agent: false,
    is_rental_agent: false,
    auto_agent: null,
    rental_agent: null,
    auction_profile: null,
  },
});

function profile(
  agent: AgentRecord,
  { active, auction }: { active: boolean; auction?: AuctionProfile },
): DealerInformation {
  return {
    accounts: {
      agent_profile_exists: true,
      is_active_auto_agent: active,
      is_rental_agent: false,
      auto_agent: agent,
      rental_agent: null,
      auction_profile: auction ?? null,
    },
  };
}

type Package = NonNullable<DealerInformation['agent_info']>;

const activeDealer = (
  agent: AgentRecord,
  agentInfo: Package,
  auction: AuctionProfile | null,
): DealerInformation => ({
  agent_info: agentInfo,
  ...profile(agent, { active: true, auction: auction ?? undefined }),
});

function rentalAgent(agent: AgentRecord, agentInfo: Package): DealerInformation {
  const information = activeDealer(agent, agentInfo, null);
  Object.assign(information.accounts, {
    is_active_auto_agent: false,
    is_rental_agent: true,
    auto_agent: null,
    rental_agent: agent,
  });
  return information;
}

function packageOf(now: number, listings: number): Package {
  const total = Math.max(1000, Math.ceil(listings / 50) * 500);
  const used = Math.round(total * 0.38);
  const share = (part: number) => Math.round((used * part) / 10) * 10;
  const breakdown = [
    { product_slug: 'onepackage-premium_ads', used: share(0.34) },
    { product_slug: 'onepackage-featured_ads', used: share(0.18) },
    { product_slug: 'onepackage-refresh', used: share(0.14) },
    { product_slug: 'onepackage-photography', used: share(0.06) },
  ];
  const rest = used - breakdown.reduce((sum, product) => sum + product.used, 0);
  const credits: PackageCredits = {
    total,
    used,
    products_breakdown: [{ product_slug: 'onepackage-renew', used: rest }, ...breakdown],
  };
  return {
    migrated_to_onepackage: true,
    credits,
    live: { used: Math.round(listings * 0.9), total: Math.ceil((listings * 1.15) / 10) * 10 },
    renews_at: dateTime(now + 19 * DAY),
    expires_at: dateTime(now + 230 * DAY),
    has_call_tracking_access: true,
  };
}

function bucketsOf(now: number, listings: number): Package {
  const credits: CreditBucket[] = [
    { slug: 'cotd-ad-credits', name: 'Car of the Day', used: 3, total: 5, active: true },
    { slug: 'premium-ad-credits', name: 'Premium Ads', used: 14, total: 30, active: true },
    { slug: 'featured-ad-credits', name: 'Featured Ads', used: 18, total: 20, active: true },
    { slug: 'monthly-credits', name: 'Monthly Credits', used: 85, total: 150, active: true },
    { slug: 'daily-credits', name: 'Daily Credits', used: 4, total: 10, active: true },
  ];
  return {
    migrated_to_onepackage: false,
    credits,
    live: { used: Math.round(listings * 0.9), total: 75 },
    expires_at: dateTime(now + 230 * DAY),
    has_call_tracking_access: true,
  };
}

const AGENCIES = [
  'Palm Deira Motors',
  'Al Barsha Auto Mall',
  'Gulf Star Used Cars',
  'Sharjah City Cars',
  'Emirates Prestige',
  'Capital Auto Abu Dhabi',
  'Corniche Rent a Car',
  'Al Quoz Car Centre',
  'Jumeirah Classic Cars',
  'Ras Al Khor Traders',
  'Northern Stars Motors',
  'Ajman Auto Village',
  'Liwa Four by Four',
  'Al Ain Oasis Cars',
  'Fujairah Coast Motors',
  'معرض النخبة للسيارات',
  'معرض الخليج الذهبي',
  'Hatta Off-Road',
  'Sheikh Zayed Road Cars',
  'Musaffah Fleet Sales',
  'Downtown Supercars',
  'Mirdif Family Cars',
  'Al Awir Auto Market',
];

const RIGHTS = [
  ['*'],
  [
    'dealer-view-listings-and-leads',
    'dealer-apply-vas-on-listings',
    'dealer-activateinactivate-listings',
    'dealer-connect-with-leads',
  ],
  ['dealer-view-listings-and-leads'],
  [
    'dealer-view-listings-and-leads',
    'dealer-connect-with-leads',
    'dealer-view-call-tracking',
    'dealer-receive-alerts-and-notifications',
  ],
  ['dealer-view-listings-and-leads', 'dealer-view-call-tracking-limited-', 'dealer-delete-listings'],
];

/** The agencies that employees work for: the seventh rents cars out, the twelfth sleeps. */
function makeAgencies(now: number): { account: AgencyAccount; dealer: Dealer }[] {
  return AGENCIES.map((name, i) => {
    const userId = 880_145 + i * 31;
    const email = `sales${i + 1}@agency.example`;
    const rental = i === 6;
    const agent = agentRecord({ id: 6100 + i, name, email, phone: `+97155${String(3_100_450 + i * 7_177)}` });
    const count = 18 + ((i * 13) % 40);
    const agentInfo = i % 4 === 3 ? bucketsOf(now, count) : packageOf(now, count);
    return {
      account: {
        agent_user_id: userId,
        agent_email: email,
        agent_name: name,
        is_auto_agent: !rental,
        permission_group_id: RIGHTS[i % RIGHTS.length]!.map(codename => ({ codename })),
      },
      dealer: {
        userId,
        information: rental ? rentalAgent(agent, agentInfo) : activeDealer(agent, agentInfo, null),
        refusal: i === 11 ? hibernated : null,
        documents: [],
        listings: makeListings({
          seed: 301 + i,
          count,
          now,
          firstLegacyId: 51_400_000 + i * 10_000,
          automaticProducts: i % 4 !== 3,
          rental,
        }),
      },
    };
  });
}
