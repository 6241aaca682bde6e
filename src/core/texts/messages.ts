import { ar } from './ar';
import { en } from './en';

/** Every text of the dealer side, in both languages. */
export const messages = { en, ar };
