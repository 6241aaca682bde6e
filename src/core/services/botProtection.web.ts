/** Browsers send no bot-protection token. */
export const getXDToken = async (_address: string) => '';
