import { getUserDetails } from '#/core/client';
import { getRatingPopupInfo, type RatingPopupInfo, saveRatingPopupInfo } from '#/core/storage';

/** Changes the signed-in user's record and returns it. Without an e-mail address nothing is kept. */
export async function changeRatingRecord(change: (record: RatingPopupInfo) => RatingPopupInfo) {
  const email = (await getUserDetails())?.user_data?.email;
  if (!email) return {};
  const records = getRatingPopupInfo();
  const record = change(records[email] ?? {});
  saveRatingPopupInfo({ ...records, [email]: record });
  return record;
}

/** Counts a start of the app for the signed-in user. */
export async function increaseMainCounter() {
  await changeRatingRecord(record => ({ ...record, mainCounter: (Number(record.mainCounter) || 0) + 1 }));
}
