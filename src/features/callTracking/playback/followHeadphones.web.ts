/** On a phone a browser sees to it by itself. */
export const followHeadphones = (_onGone: () => void) => () => {};
