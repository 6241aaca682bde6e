/** Ids also come with links and push messages, and end up in addresses. */
export const isListingId = (id: unknown) => /^[\da-z-]+$/i.test(`${id}`);
