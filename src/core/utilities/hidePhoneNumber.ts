/**
 * Masks a number with one X per character; null or undefined gives ''.
 */
export const hidePhoneNumber = (number: string | null | undefined) => 'X'.repeat(number?.length ?? 0);
