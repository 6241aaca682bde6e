export { AccountSwitcher } from './AccountSwitcher';
export { AuctionBanner } from './AuctionBanner';
