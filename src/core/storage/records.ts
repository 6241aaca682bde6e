/** An agency account that the user may act for. */
export interface AgentAccount {
  agent_user_id: number;
  agent_email: string;
  agent_name: string;
  permission_group_id?: { codename: string }[];
  /** Missing as long as no account has been chosen. */
  is_auto_agent?: boolean;
}

/** The dealer's agent record, of which the app itself reads the agency's id and name. */
export interface DealerInfo {
  agent?: { id?: number; name?: string };
}

export interface UserDetails {
  current_account_with_permissions?: Partial<AgentAccount>;
  sellvane_motors_delaer_info_keys?: DealerInfo;
}

export type AgentType = 'sales' | 'rental';

/** How the system's permission stood when a user's settings last followed it. */
export interface FollowedPermission {
  /** Whose settings: the device is asked only once, so the record outlives a sign-out. */
  owner?: string;
  isAllowed?: boolean;
}

/** What the rating prompt remembers of one user. */
export interface RatingPopupInfo {
  /** Starts of the app since the prompt was last answered. */
  mainCounter?: number;
  currentWeek?: number;
  currentMonth?: number;
  /** Checks since their count last began anew. */
  timesAWeek?: number;
  /** The prompt was answered in `currentMonth`. */
  onceAMonth?: boolean;
}

/** A purchase of which nobody knows yet whether it was made. Plain data, so that it outlives a closed app and a sign-out. */
export interface OpenPurchase<Chosen = unknown> {
  id: number;
  /** The user and the agency that it was made for. */
  owner: string;
  kind: string;
  chosen: Chosen;
  /** What it was bought for, such as listings by their ids. */
  things: string[];
  /** What the app knew of each thing before: only something newer proves the purchase. */
  notes: Record<string, string>;
  /** When it was sent. */
  at: number;
}
