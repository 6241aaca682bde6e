/*
 * Builds agencies from a table: a row gives the name, the rights and perhaps a kind, and its
 * position gives the ids, the phone number and the listing count. Each row yields two records that
 * share user id, name and email: the account, which holds the rights, and the dealer, which holds
 * contact, package and listings. The only outside input is `now`, which is handed on to the
 * package and the listings.
 */
import { activeDealer, agentRecord, auctionProfile, HIBERNATED, makeDealer, rentalAgent } from './dealers';
import { bucketsOf, packageOf } from './packages';
import type { AgencyAccount, Dealer } from './types';

const OWNER = ['*'];
const SALES = [
  'dealer-view-listings-and-leads',
  'dealer-apply-vas-on-listings',
  'dealer-activateinactivate-listings',
  'dealer-connect-with-leads',
];
const LOOKER = ['dealer-view-listings-and-leads'];
const CALLER = [
  'dealer-view-listings-and-leads',
  'dealer-connect-with-leads',
  'dealer-view-call-tracking',
  'dealer-receive-alerts-and-notifications',
];
const JUNIOR = [
  'dealer-view-listings-and-leads',
  'dealer-delete-listings',
  'dealer-view-call-tracking-limited-',
];

/**
 * A row without a kind gets a package, no auction profile and no refusal.
 */
type Kind = 'credits' | 'rental' | 'asleep' | 'auctions';

/**
 * New rows belong at the end: one put in between shifts the ids, phones and listing counts of all
 * those after it.
 */
const AGENCIES: [name: string, rights: string[], kind?: Kind, arabicName?: string][] = [
  ['Palm Deira Motors', OWNER, 'auctions'],
  ['Al Barsha Auto Mall', SALES],
  ['Gulf Star Used Cars', LOOKER, 'credits'],
  ['Sharjah City Cars', CALLER],
  ['Emirates Prestige', JUNIOR],
  ['Capital Auto Abu Dhabi', SALES, 'auctions'],
  ['Corniche Rent a Car', OWNER, 'rental'],
  ['Al Quoz Car Centre', SALES, 'credits'],
  ['Jumeirah Classic Cars', CALLER],
  ['Ras Al Khor Traders', OWNER, 'auctions'],
  ['Northern Stars Motors', JUNIOR],
  ['Ajman Auto Village', SALES, 'asleep'],
  ['Liwa Four by Four', LOOKER],
  ['Al Ain Oasis Cars', SALES],
  ['Fujairah Coast Motors', CALLER, 'credits'],
  ['Al Nokhba Cars', SALES, undefined, 'معرض النخبة للسيارات'],
  ['Golden Gulf Showroom', OWNER, undefined, 'معرض الخليج الذهبي'],
  ['Hatta Off-Road', SALES],
  ['Sheikh Zayed Road Cars', LOOKER],
  ['Musaffah Fleet Sales', JUNIOR, 'credits'],
  ['Downtown Supercars', SALES, 'auctions'],
  ['Mirdif Family Cars', CALLER],
  ['Al Awir Auto Market', OWNER],
];

/** The agencies that employees work for. */
export const makeAgencies = (now: number): { account: AgencyAccount; dealer: Dealer }[] =>
  AGENCIES.map(([englishName, rights, kind, arabicName], i) => {
    const userId = 880_145 + i * 31;
    const name = arabicName ?? englishName;
    // Made from the English name, since an Arabic one would lose all its letters here. Lower case
    // comes first, or the capitals would be dropped: "Hatta Off-Road" gives "hattaoffroad".
    const email = `sales@${englishName.toLowerCase().replace(/[^a-z]/g, '')}.example`;
    // Seven digits follow the prefix in every row: the last, with `i` at 22, gives 3258344.
    const phone = `+97155${3_100_450 + i * 7_177}`;
    const agent = { ...agentRecord({ id: 6100 + i, name, email, phone }), name_en: englishName };
    // From 18 to 57, and different for each row, as 13 and 40 share no factor and there are fewer
    // than 40 rows. With `i` at 4 it is 18 + 52 % 40 = 30.
    const listings = 18 + ((i * 13) % 40);
    const agentInfo = kind === 'credits' ? bucketsOf(now, listings) : packageOf(now, listings);
    const auction = kind === 'auctions' ? auctionProfile(7400 + i, 'active') : null;
    return {
      account: {
        agent_user_id: userId,
        agent_email: email,
        agent_name: name,
        is_auto_agent: kind !== 'rental',
        permission_group_id: rights.map(codename => ({ codename })),
      },
      dealer: makeDealer({
        userId,
        auctionUserId: 4300 + i,
        contact: { name, email, phone },
        information:
          kind === 'rental' ? rentalAgent(agent, agentInfo) : activeDealer(agent, agentInfo, auction),
        refusal: kind === 'asleep' ? HIBERNATED : null,
        listings: {
          seed: 301 + i,
          count: listings,
          now,
          firstLegacyId: 51_400_000 + i * 10_000,
          automaticProducts: kind !== 'credits',
          rental: kind === 'rental',
        },
      }),
    };
  });
