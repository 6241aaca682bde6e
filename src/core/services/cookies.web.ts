/** A browser's cookies belong to the page, not to the app. */
export async function clearAll() {}
