/** What a user without an active account of one's own may see at the start comes in together. */
export { AccountSelection } from './AccountSelection';
export { DeleteAccountScreen } from './DeleteAccount';
export { HibernatedUser } from './HibernatedUser';
export { SelectAccountScreen } from './SelectAccount';
