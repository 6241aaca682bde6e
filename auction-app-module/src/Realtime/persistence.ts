/*
 * Has Firebase keep the sign-in through `keptUser` on a phone.
 */
import { getReactNativePersistence } from 'firebase/auth';
import { keptUser } from './keptUser';

export const persistence = getReactNativePersistence(keptUser);
