/** Browsers hand out the file itself. */
export const deletePick = async (_address: string) => {};
export const deleteOldPicks = async () => {};
