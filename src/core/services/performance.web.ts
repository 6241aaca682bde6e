import { hasFirebase, openFirebase } from './firebase.web';

/** Switches the collection of performance data on or off. */
export async function collectPerformance(enabled: boolean) {
  // The service collects as soon as it is opened.
  if (!enabled || !hasFirebase()) return;
  const [app, { getPerformance }] = await Promise.all([openFirebase(), import('firebase/performance')]);
  getPerformance(app);
}
