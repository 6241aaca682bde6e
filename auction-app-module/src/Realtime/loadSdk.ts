/** Most starts of the app never need the SDK. */
export const loadSdk = () => import('./sdk');
