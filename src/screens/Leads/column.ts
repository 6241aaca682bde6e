/** Keeps a page readable in a wide window, which then shows margins. */
export const column = { width: '100%', maxWidth: 1000, alignSelf: 'center' } as const;
