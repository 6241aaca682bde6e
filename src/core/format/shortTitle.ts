const TITLE_LENGTH = 15;

/** A title or a name as a header has room for it. */
export const shortTitle = (title = '') =>
  title.length > TITLE_LENGTH ? `${title.slice(0, TITLE_LENGTH)}...` : title;
