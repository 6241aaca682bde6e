/** The widest that the list gets; beyond it the window shows margins. */
export const LIST_WIDTH = 1000;
