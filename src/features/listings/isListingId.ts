/** Ids also come with links and push messages, and end up in addresses. */
export const isListingId = (id: string | undefined): id is string => /^[\da-z-]+$/i.test(id ?? '');
