/** Header and cards keep to the middle of a wide window. */
export const column = { w: '$full', maxWidth: 1200, alignSelf: 'center' } as const;
