import { exceptionHandler } from '#/core/reporting';
import { olderStore } from './olderStore';
import { storage } from './storage';

const MIGRATED_KEY = 'hasMigratedFromAsyncStorage';
/** The auction module still reads these from the older store. */
const KEPT = ['NOTIFICATION_DATA', 'AuctionUser', 'locale'];

/** Whether the entries of earlier versions had been taken over when the app started. */
export const hasMigratedFromAsyncStorage = storage.getBoolean(MIGRATED_KEY) ?? false;

/** Takes over the entries of earlier versions. When it fails, the next start runs all of it again. */
export async function migrateFromAsyncStorage() {
  for (const key of await olderStore.getAllKeys()) {
    try {
      await takeOver(key);
    } catch (error) {
      console.warn(`"${key}" could not be moved to the device store.`);
      throw error;
    }
  }
  storage.set(MIGRATED_KEY, true);
}

async function takeOver(key: string) {
  // The user of the auction module's database.
  if (key.startsWith('firebase:')) return;
  const value = await olderStore.getItem(key);
  if (value) storage.set(key, value === 'true' || value === 'false' ? value === 'true' : value);
  if (!KEPT.includes(key)) olderStore.removeItem(key).catch(exceptionHandler);
}
