export * from './account';
export { useKept } from './kept';
/** @public */
export { deleteKeyWithExpection, getKeyWithExpection, setKeyWithException } from './kept';
export * from './keys';
export { hasMigratedFromAsyncStorage, migrateFromAsyncStorage } from './migration';
export type { AgentAccount, AgentType, DealerInfo, OpenPurchase, RatingPopupInfo } from './records';
export { storage } from './storage';
export * from './table';
export * from './tokens';
