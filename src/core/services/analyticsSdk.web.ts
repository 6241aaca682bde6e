import { hasFirebase, openFirebase } from './firebase.web';
import { keep, serviceRecord } from './serviceRecord';

async function open() {
  const [app, sdk] = await Promise.all([openFirebase(), import('firebase/analytics')]);
  return { sdk, analytics: sdk.getAnalytics(app) };
}

export async function logEvent(name: string, params: Record<string, unknown>) {
  if (serviceRecord) {
    keep(serviceRecord.events, { name, params });
    if (__DEV__) console.info(name, params);
  }
  if (!hasFirebase()) return;
  const { sdk, analytics } = await open();
  sdk.logEvent(analytics, name, params);
}

export async function setUserId(id: string) {
  if (serviceRecord) serviceRecord.analyticsUser = id;
  if (!hasFirebase()) return;
  const { sdk, analytics } = await open();
  sdk.setUserId(analytics, id);
}
