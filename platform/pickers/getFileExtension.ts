/** The text after the last dot of a name or address; all of it without a dot. */
export const getFileExtension = (name: string) => name.slice(name.lastIndexOf('.') + 1);
