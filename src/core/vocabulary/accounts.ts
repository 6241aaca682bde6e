/** States of a dealer profile, as the marketplace sends them. */
export const DEALER_ACCOUNT_STATUS = {
  DELETED: 'deleted',
  DOCUMENTS_UPLOADED: 'documents_uploaded',
  ACTIVE: 'active',
  INACTIVE: 'inactive',
  VERIFICATION_PENDING: 'verification_pending',
  REJECTED: 'rejected',
} as const;

/** States of an auction profile, as the marketplace sends them. */
export const AUCTION_ACCOUNT_STATUS = {
  SIGN_PENDING: 'sign_pending',
  PAYMENT_PENDING: 'payment_pending',
  ACTIVE: 'active',
  INACTIVE: 'inactive',
  VERIFICATION_PENDING: 'verification_pending',
  REJECTED: 'rejected',
  INCOMPLETE: 'incomplete',
} as const;

/** The kind of account that a user registers for. */
export const ACCOUNT_TYPES = {
  AUCTION_ACCOUNT: 'auction_account',
  DEALER_ACCOUNT: 'dealer_account',
} as const;

export type AccountType = (typeof ACCOUNT_TYPES)[keyof typeof ACCOUNT_TYPES];

export const AGENT_TYPES = { DEALER: 'D', PRIVATE_SELLER: 'F', DEALER_SHIP: 'S' } as const;

export type AgentTypeCode = (typeof AGENT_TYPES)[keyof typeof AGENT_TYPES];

/** @public */
export const REVERSE_AGENT_TYPES = {
  D: 'Dealer',
  F: 'Private Seller',
  S: 'Dealership',
} as const satisfies Record<AgentTypeCode, string>;

/** Whether the signed-in account sells cars or rents them out. */
export const AGENT_ACCOUNT_TYPE = { SALES: 'sales', RENTAL: 'rental' } as const;

export type AgentAccountType = (typeof AGENT_ACCOUNT_TYPE)[keyof typeof AGENT_ACCOUNT_TYPE];
