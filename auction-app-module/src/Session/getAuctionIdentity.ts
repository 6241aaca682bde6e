/** The user of the marketplace that an auction session belongs to. */
export interface AuctionIdentity {
  externalId: string;
  email: string;
}

interface AgencyAccount {
  agent_user_id?: number | string | null;
  agent_email?: string | null;
}

interface TokenUser {
  user_id: number | string;
  email: string;
}

/** Whoever works for an agency bids for that agency, everybody else for themselves. */
export const getAuctionIdentity = (
  currentAccount: AgencyAccount | null | undefined,
  tokenUser: TokenUser,
): AuctionIdentity =>
  currentAccount?.agent_user_id
    ? { externalId: String(currentAccount.agent_user_id), email: currentAccount.agent_email ?? '' }
    : { externalId: String(tokenUser.user_id), email: tokenUser.email };
