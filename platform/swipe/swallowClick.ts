/** On phones a gesture that has begun cancels the press under it. */
export function swallowClick() {}
