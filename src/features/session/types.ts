import type { AgentAccount } from '#/core/storage';
import type { AccountType, AgentAccountType } from '#/core/vocabulary';

export interface PackageCredit {
  slug?: string;
  name?: string;
  used?: number;
  total?: number;
  active?: boolean;
}

export interface OnePackageCredits {
  total?: number;
  used?: number;
  products_breakdown?: { product_slug?: string; used?: number }[];
}

export interface PackageInfo {
  migrated_to_onepackage?: boolean;
  /** A list for credit-package accounts, one balance for one-package accounts. */
  credits?: PackageCredit[] | OnePackageCredits;
  live?: { used?: number; total?: number };
  renews_at?: string;
  expires_at?: string;
  has_call_tracking_access?: boolean;
}

export interface Representative {
  name?: string;
  mobile?: string;
  email?: string;
}

export interface DealerRecord {
  status?: string;
  agent_type?: string;
  document_status?: {
    uploaded?: Partial<Record<string, { status?: string }>>;
    remaining?: string[];
  };
  representative?: Representative;
  name?: string;
  name_en?: string;
  email?: string;
  phone_number?: string;
  logo?: string;
  agent?: { id?: number; name?: string };
}

export interface AuctionProfile {
  id?: number;
  status?: string;
  active_agreement_code?: string | null;
  latest_auction_agreement_version?: string | null;
}

export interface UserAccountsInfo {
  agent_profile_exists?: boolean;
  is_active_auto_agent?: boolean;
  is_rental_agent?: boolean;
  auto_agent?: DealerRecord | null;
  rental_agent?: DealerRecord | null;
  auction_profile?: AuctionProfile | null;
  /** Comes only with the refusal of a hibernated account. */
  auction_profile_status?: string | false;
}

export interface DealerInformation {
  agent_info?: PackageInfo;
  accounts: UserAccountsInfo;
}

export interface AuthState {
  isLoggedIn: boolean;
  /** The user acts as an agent in its own right. */
  isAutoAgent: boolean;
  packageInfo: PackageInfo;
  userInfo: { info: { accounts: UserAccountsInfo } } | null;
  dealerInfoloader: boolean;
  /** The agency accounts that account selection shows. */
  empAssociatedAccounts: AgentAccount[];
  /** Empty while none is chosen. */
  currentAccount: Partial<AgentAccount>;
  /** "*" alone grants everything. */
  currentPermissions: string[];
  totalAccounts: number;
  agentType: AgentAccountType;
}

export interface UserInfoState {
  isLoading: boolean;
  accounts: AgentAccount[];
  currentAccountType: AccountType | null;
  error: Error | null;
}
