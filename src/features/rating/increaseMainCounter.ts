import { getUserDetails } from '#/core/client';
import { getRatingPopupInfo, saveRatingPopupInfo } from '#/core/storage';

/** What the rating prompt remembers of one user. */
export interface RatingPopupInfo {
  /** Starts of the app since the prompt was last answered. */
  mainCounter?: number;
  currentWeek?: number;
  currentMonth?: number;
  timesAWeek?: number;
  onceAMonth?: boolean;
}

/** Counts a start of the app for the signed-in user. */
export async function increaseMainCounter() {
  const email = (await getUserDetails())?.user_data?.email;
  if (!email) return;
  const records = JSON.parse(getRatingPopupInfo() || '{}') as Record<string, RatingPopupInfo>;
  const record = records[email] ?? {};
  saveRatingPopupInfo(
    JSON.stringify({ ...records, [email]: { ...record, mainCounter: (record.mainCounter ?? 0) + 1 } }),
  );
}
