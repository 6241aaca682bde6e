/*
 * Turns a table of sign-in accounts into the people and dealer accounts of the sandbox.
 * `makePeople` makes the agencies first, because some rows hold their accounts, then gives each
 * row a person and a dealer with the same `userId`. Ids, phone numbers and listing seeds come from
 * the position of the row, so the order of the table is part of the data. The dealer of the first
 * row then receives the staff list, and every person goes through `updateAccess` with that dealer.
 * The agencies' dealers join the result without a person of their own.
 */
import { makeAgencies } from './agencies';
import {
  activeDealer,
  agentRecord,
  auctionProfile,
  HIBERNATED,
  makeDealer,
  profileOf,
  rentalAgent,
  stranger,
  withRemaining,
} from './dealers';
import { firstStaff, updateAccess } from './employees';
import type { ListingPlan } from './listings';
import { bucketsOf, packageOf } from './packages';
import type { AgencyAccount, AgentRecord, Dealer, DealerInformation, Person, Refusal } from './types';

export const PASSWORD = 'sandbox';

type Row = {
  email: string;
  about: string;
  person: string;
  business?: string;
  /**
   * Sets how many listings are made. The package in `information` gets its count separately, so
   * change both together or the allowances no longer fit.
   */
  listings?: number;
  firstCars?: ListingPlan['firstCars'];
  isStaff?: boolean;
  isRentalAgent?: boolean;
  agencies?: AgencyAccount[];
  /** Answered to the password. */
  signInRefusal?: Refusal;
  /** Answered to every call after the sign-in. */
  refusal?: Refusal;
  /**
   * A function, because the agent record it works on gets its id from the position of the row,
   * which only `makePeople` knows.
   */
  information: (agent: AgentRecord) => DealerInformation;
};

/** Everybody who can sign in, each with the dealer account that is their own. */
export function makePeople(now: number): { people: Person[]; dealers: Dealer[] } {
  const agencies = makeAgencies(now);
  const made = rows(
    now,
    agencies.map(({ account }) => account),
  ).map((row, i) => {
    // The third row, `i` = 2, gets 4821733 and the phone +971502230138. A row inserted in the
    // middle shifts the numbers of all rows after it.
    const userId = 4_821_701 + i * 16;
    const phone = `+97150${2_214_300 + i * 7_919}`;
    // `agencies` is handed over as it is: people who work for the same agency share one account
    // object, even where `slice` made a new array.
    const person: Person = {
      userId,
      email: row.email,
      about: row.about,
      password: PASSWORD,
      name: row.person,
      phone,
      isStaff: row.isStaff ?? false,
      isRentalAgent: row.isRentalAgent ?? false,
      refusal: row.signInRefusal ?? null,
      agencies: row.agencies ?? [],
      actsFor: userId,
    };
    const name = row.business ?? row.person;
    // Needed before the dealer is made, since `automaticProducts` reads the package from it and is
    // false where there is none.
    const information = row.information(agentRecord({ id: 5512 + i, name, email: row.email, phone }));
    const dealer = makeDealer({
      userId,
      auctionUserId: 4182 + i,
      contact: { name: row.person, email: row.email, phone },
      information,
      refusal: row.refusal ?? null,
      listings: {
        seed: 71 + i,
        count: row.listings ?? 0,
        now,
        firstLegacyId: 48_213_907 + i * 100_000,
        automaticProducts: information.agent_info?.migrated_to_onepackage ?? false,
        rental: row.isRentalAgent,
        firstCars: row.firstCars,
      },
    });
    return { person, dealer };
  });
  // `Object.assign` changes the dealer in place and returns it, so `employer` is the same object
  // that ends up in `dealers`. The loop below needs it with its employees set.
  const employer = Object.assign(made[0]!.dealer, { employees: firstStaff() });
  for (const { person } of made) updateAccess(person, employer);

  return {
    people: made.map(({ person }) => person),
    dealers: [...made.map(({ dealer }) => dealer), ...agencies.map(({ dealer }) => dealer)],
  };
}

/**
 * `dealer@` must stay first, as `makePeople` takes the first row for the employer. The staff rows
 * come last, so their number does not shift the ids above them; the first entry of `firstStaff`
 * gets no row.
 */
const rows = (now: number, agencies: AgencyAccount[]): Row[] => [
  {
    email: 'dealer@sandbox.example',
    about: 'a dealer with one package, 1,240 listings and an active auction account',
    person: 'Khalid Rahman',
    business: 'Palm Gate Motors',
    listings: 1240,
    firstCars: [
      ['Toyota Land Cruiser', 'white'],
      ['Nissan Patrol', 'black'],
      ['Mercedes-Benz C-Class', 'blue'],
      ['Ford Mustang', 'red'],
      ['Toyota Hilux', 'silver'],
      ['BMW X5', 'grey'],
      ['Lexus LX', 'beige'],
      ['Porsche 911', 'green'],
    ],
    // 1,240 listings give 12,500 credits (24.8 rounded up to 25, times 500) and room for 1,430
    // live ones (1,426 rounded up to the next ten).
    information: agent => activeDealer(agent, packageOf(now, 1240), auctionProfile(7311, 'active')),
  },
  {
    email: 'credits@sandbox.example',
    about: 'a dealer with credits for each product',
    person: 'Mariam Al Suwaidi',
    business: 'Al Noor Used Cars',
    listings: 57,
    information: agent => activeDealer(agent, bucketsOf(now, 57)),
  },
  {
    email: 'employee@sandbox.example',
    about: 'works for 23 agencies with different rights',
    person: 'Rashid Menon',
    agencies,
    information: stranger,
  },
  {
    email: 'single@sandbox.example',
    about: 'works for one agency',
    person: 'Aisha Karim',
    agencies: agencies.slice(0, 1),
    information: stranger,
  },
  {
    email: 'rental@sandbox.example',
    about: 'rents cars out',
    person: 'Omar Haddad',
    business: 'Marina Rent a Car',
    isRentalAgent: true,
    listings: 64,
    information: agent => rentalAgent(agent, packageOf(now, 64)),
  },
  {
    email: 'bidder@sandbox.example',
    about: 'only buys at auctions',
    person: 'Yousef Nasser',
    // Without a `business` the account takes the person's name. The agent is inactive while the
    // auction profile is active.
    information: agent => profileOf({ ...agent, status: 'inactive' }, auctionProfile(7316, 'active')),
  },
  {
    email: 'agreement@sandbox.example',
    about: 'must sign the new auction agreement',
    person: 'Hessa Al Mazrouei',
    business: 'Desert Rose Cars',
    listings: 38,
    // The agreement code must follow the spread, or the profile's own would replace it.
    information: agent =>
      activeDealer(agent, packageOf(now, 38), {
        ...auctionProfile(7317, 'active'),
        active_agreement_code: 'v3',
      }),
  },
  {
    email: 'deposit@sandbox.example',
    about: 'has not paid the auction deposit yet',
    person: 'Tariq Aziz',
    business: 'Falcon Auto Gallery',
    listings: 42,
    information: agent => activeDealer(agent, packageOf(now, 42), auctionProfile(7318, 'payment_pending')),
  },
  {
    email: 'staff@staff.example',
    about: "the makers' staff",
    person: 'Nadia Farouk',
    isStaff: true,
    information: stranger,
  },
  {
    email: 'hibernated@sandbox.example',
    about: 'refused at the sign-in, with a manager to call',
    person: 'Saeed Darwish',
    signInRefusal: HIBERNATED,
    information: stranger,
  },
  {
    email: 'asleep@sandbox.example',
    about: 'signs in, then finds the account asleep',
    person: 'Fatima Zahra',
    business: 'Oasis Motors',
    listings: 24,
    refusal: HIBERNATED,
    information: agent => activeDealer(agent, packageOf(now, 24)),
  },
  {
    email: 'dormant@sandbox.example',
    about: 'an active profile without an active dealer account',
    person: 'Imran Qureshi',
    business: 'Silver Line Cars',
    information: agent => profileOf(agent),
  },
  {
    email: 'new@sandbox.example',
    about: 'has no profile yet',
    person: 'Lina Barakat',
    information: stranger,
  },
  {
    email: 'documents@sandbox.example',
    about: 'has applied, without documents',
    person: 'Hamad Al Ketbi',
    business: 'Al Ketbi Motors',
    information: agent => profileOf(withRemaining({ ...agent, status: 'inactive' }, ['TL', 'EF', 'EB'])),
  },
  {
    email: 'review@sandbox.example',
    about: 'waits for the review of the application',
    person: 'Sunita Rao',
    business: 'Blue Coast Autos',
    information: agent => profileOf({ ...agent, status: 'verification_pending' }),
  },
  {
    email: 'rejected@sandbox.example',
    about: 'was rejected',
    person: 'George Khoury',
    business: 'Cedar Cars',
    information: agent => profileOf({ ...agent, status: 'rejected' }),
  },
  {
    email: 'refused@sandbox.example',
    about: 'has lost the permission to sign in',
    person: 'Peter Lang',
    signInRefusal: { error_code: 40002 },
    information: stranger,
  },
  {
    email: 'empty@sandbox.example',
    about: 'a dealer on the first day: no listings, no figures',
    person: 'Mariam Al Suwaidi',
    business: 'First Gear Motors',
    // With no listings the lower bounds apply: 5,000 credits and room for 10 live ones.
    information: agent => activeDealer(agent, packageOf(now, 0)),
  },
  ...firstStaff()
    .slice(1)
    .map(({ employee, employee_name, role }) => ({
      email: employee,
      about: `${role} at dealer@, with the rights that are set there`,
      person: employee_name,
      information: stranger,
    })),
];
