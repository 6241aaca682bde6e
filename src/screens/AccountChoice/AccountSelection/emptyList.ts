/** The user works for no agency at all. */
export const INITIAL_ACCOUNT = 'INITIAL_ACCOUNT';
/** A search found none. */
export const SEARCH_ACCOUNT_LIST = 'SEARCH_ACCOUNT_LIST';

/** Why there is nothing to choose from; empty while there is something. */
export type EmptyList = '' | typeof INITIAL_ACCOUNT | typeof SEARCH_ACCOUNT_LIST;
