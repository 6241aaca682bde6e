import { lazy } from 'react';

/** The page that shows the component kit, at /kit of sandbox builds; every other build leaves its code out. */
export const KitPage =
  process.env.EXPO_PUBLIC_SANDBOX === '1' && globalThis.location?.pathname === '/kit'
    ? lazy(() => import('#/screens/KitPage'))
    : null;
