export * from './account';
export { deleteKeyWithExpection, getKeyWithExpection, setKeyWithException } from './guarded';
export * from './keys';
export * from './preferences';
export { hasMigratedFromAsyncStorage, migrateFromAsyncStorage } from './migration';
export * from './prompts';
export { queryCacheStorage } from './queryCacheStorage';
export { storage } from './storage';
export * from './tokens';
