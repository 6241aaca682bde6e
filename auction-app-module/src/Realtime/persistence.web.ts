/*
 * Has Firebase keep the sign-in in the browser's local storage.
 */
import { browserLocalPersistence } from 'firebase/auth';

export const persistence = browserLocalPersistence;
