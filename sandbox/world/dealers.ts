import { pastMonthsOf } from '../credits/pastMonths';
import { type ListingPlan, makeListings } from './listings';
import type {
  AgentRecord,
  AuctionProfile,
  Dealer,
  DealerInformation,
  DealerPackage,
  DocumentCode,
  LedgerEntry,
  Refusal,
  StoredListing,
} from './types';

export const MANAGER = {
  name: 'Layla Haddad',
  mobile: '+971501234567',
  email: 'layla.haddad@sellvane.example',
};

export const HIBERNATED: Refusal = { error_code: 40001, representative: { mobile: MANAGER.mobile } };

/** The auction agreement in force. Who signed an older one must sign again. */
export const AGREEMENT_CODE = 'v4';

type Start = Omit<Dealer, 'listings' | 'ledger' | 'documents' | 'depositId'> & { listings?: ListingPlan };

/** Listings and ledger are made when first asked for, so that a reset costs next to nothing. */
export function makeDealer({ listings: plan, ...start }: Start): Dealer {
  let made: StoredListing[] | undefined;
  let spent: LedgerEntry[] | undefined;
  const listings = () => (made ??= plan?.count ? makeListings(plan) : []);
  return {
    ...start,
    documents: [],
    depositId: null,
    get listings() {
      return listings();
    },
    get ledger() {
      return (spent ??= plan
        ? pastMonthsOf({ information: start.information, listings: listings() }, plan.now)
        : []);
    },
  };
}

export function agentRecord(names: { id: number; name: string; email: string; phone: string }): AgentRecord {
  const { id, name, email, phone } = names;
  const agent = {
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
  };
  return withRemaining(agent, []);
}

/** The agent with these documents still to come, and all others on file. */
export function withRemaining(agent: AgentRecord, remaining: DocumentCode[]): AgentRecord {
  const needed: DocumentCode[] = agent.agent_type === 'F' ? ['EF', 'EB'] : ['EF', 'EB', 'TL'];
  const held = needed.filter(code => !remaining.includes(code));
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

/** Signed in, but without any profile. */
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

/** Somebody with a profile that is not (or not yet) an active dealer's. */
export function profileOf(agent: AgentRecord, auction: AuctionProfile | null = null): DealerInformation {
  const { accounts } = stranger();
  return {
    accounts: { ...accounts, agent_profile_exists: true, auto_agent: agent, auction_profile: auction },
  };
}

export function activeDealer(
  agent: AgentRecord,
  agentInfo: DealerPackage,
  auction: AuctionProfile | null = null,
): DealerInformation {
  const { accounts } = profileOf(agent, auction);
  return { agent_info: agentInfo, accounts: { ...accounts, is_active_auto_agent: true } };
}

export function rentalAgent(agent: AgentRecord, agentInfo: DealerPackage): DealerInformation {
  const { accounts } = profileOf(agent);
  return {
    agent_info: agentInfo,
    accounts: { ...accounts, is_rental_agent: true, auto_agent: null, rental_agent: agent },
  };
}
