import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';

const parts = (version: string) => version.split('.').map(part => parseInt(part, 10) || 0);

/** Compares part by part, as numbers: 3.9.0 is lower than 3.10.0. With an empty minimum no version is too low. */
function isLower(version: string, minimum: string) {
  const [own, least] = [parts(version), parts(minimum)];
  const length = Math.max(own.length, least.length);
  for (let index = 0; index < length; index++) {
    const difference = (own[index] ?? 0) - (least[index] ?? 0);
    if (difference !== 0) return difference < 0;
  }
  return false;
}

export const shouldForceUpdate = (version: string, hardMinimum: string) => isLower(version, hardMinimum);

export const isAppOutdated = (version: string, softMinimum: string, hardMinimum: string) =>
  isLower(version, softMinimum) || shouldForceUpdate(version, hardMinimum);

/** A browser knows no installed version: the phone preview has that of its build. */
export const installedVersion = nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
