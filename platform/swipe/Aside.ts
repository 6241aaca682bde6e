import { createContext } from 'react';

/** Whether the page around it lies beside the one in view. */
export const Aside = createContext(false);
