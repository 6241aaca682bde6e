import { translate } from './catalogue';

/** The language never changes while the app runs, so neither does the function. */
export const useFormatMessage = () => translate;
