/** Steps of the kit's space behind the named sizes. */
export const iconSizes = { xs: 2, sm: 4, md: 5, lg: 6, xl: 8, '3xl': 9 } as const;
