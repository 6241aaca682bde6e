import { createContext } from 'react';

/** The place in the list of the row around. */
export const RowIndex = createContext(-1);
