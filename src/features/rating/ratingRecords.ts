import { getUserDetails } from '#/core/client';
import { getRatingPopupInfo, saveRatingPopupInfo } from '#/core/storage';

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

/** Everybody's records on this device, by e-mail address. What cannot be read counts as none. */
function readRecords(): Record<string, RatingPopupInfo | undefined> {
  try {
    const stored: unknown = JSON.parse(getRatingPopupInfo() || '{}');
    return typeof stored === 'object' ? { ...stored } : {};
  } catch {
    return {};
  }
}

/** Changes the signed-in user's record and returns it. Without an e-mail address nothing is kept. */
export async function changeRatingRecord(change: (record: RatingPopupInfo) => RatingPopupInfo) {
  const email = (await getUserDetails())?.user_data?.email;
  if (!email) return {};
  const records = readRecords();
  const record = change(records[email] ?? {});
  saveRatingPopupInfo(JSON.stringify({ ...records, [email]: record }));
  return record;
}

/** Counts a start of the app for the signed-in user. */
export async function increaseMainCounter() {
  await changeRatingRecord(record => ({ ...record, mainCounter: (Number(record.mainCounter) || 0) + 1 }));
}
