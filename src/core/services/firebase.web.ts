import {
  FIREBASE_WEB_API_KEY,
  FIREBASE_WEB_APP_ID,
  FIREBASE_WEB_AUTH_DOMAIN,
  FIREBASE_WEB_DB_URL,
  FIREBASE_WEB_MESSAGING_SENDER_ID,
  FIREBASE_WEB_PROJECT_ID,
  FIREBASE_WEB_STORAGE_BUCKET,
} from '#/core/settings';
import { isSandbox } from './sandbox';

const APP = 'marketplace';

export const hasFirebase = () => !isSandbox && Boolean(FIREBASE_WEB_API_KEY && FIREBASE_WEB_APP_ID);

/** An app of its own: the default one belongs to the auctions and their realtime database. */
export async function openFirebase() {
  const { getApps, initializeApp } = await import('firebase/app');
  return (
    getApps().find(({ name }) => name === APP) ??
    initializeApp(
      {
        apiKey: FIREBASE_WEB_API_KEY,
        appId: FIREBASE_WEB_APP_ID,
        authDomain: FIREBASE_WEB_AUTH_DOMAIN,
        databaseURL: FIREBASE_WEB_DB_URL,
        messagingSenderId: FIREBASE_WEB_MESSAGING_SENDER_ID,
        projectId: FIREBASE_WEB_PROJECT_ID,
        storageBucket: FIREBASE_WEB_STORAGE_BUCKET,
      },
      APP,
    )
  );
}
