import { changeRatingRecord } from './ratingRecords';

/** Counts a start of the app for the signed-in user. */
export async function increaseMainCounter() {
  await changeRatingRecord(record => ({ ...record, mainCounter: (Number(record.mainCounter) || 0) + 1 }));
}
