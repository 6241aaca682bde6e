const EMAIL = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/;

export const isValidEmail = (text: string) => EMAIL.test(text.trim());

export const hidePhoneNumber = (number: string | null | undefined) => 'X'.repeat(number?.length ?? 0);
