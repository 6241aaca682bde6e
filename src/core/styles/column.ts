/** Keeps what a wide window shows to a width that can be read. On a scroller's content, its margins scroll as well. */
export const column = (maxWidth: number) => ({ width: '100%', maxWidth, alignSelf: 'center' }) as const;
