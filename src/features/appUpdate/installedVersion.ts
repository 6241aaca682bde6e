import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';

/** A browser knows no installed version: the phone preview has that of its build. */
export const installedVersion = nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
