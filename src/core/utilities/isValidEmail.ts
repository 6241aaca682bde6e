/**
 * Accepts one @ and a dotted domain without empty labels, ignoring outer spaces.
 */
const EMAIL = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/;

export const isValidEmail = (text: string) => EMAIL.test(text.trim());
