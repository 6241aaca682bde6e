export type RatingLevel = 'high' | 'average' | 'low';

/** The back end words a rating in the language of the request. */
const levels = new Map<unknown, RatingLevel>([
  ['High Performing', 'high'],
  ['أداء جيد', 'high'],
  ['Average', 'average'],
  ['متوسطة', 'average'],
  ['Needs Attention', 'low'],
  ['أداء ضعيف', 'low'],
]);

/** How good a listing's rating is; nothing for a wording that is not known. */
export const levelOfRating = (rating: string | null | undefined) => levels.get(rating);
