import { hasFirebase, openFirebase } from './firebase.web';

/** Switches the collection of performance data on or off. */
export async function collectPerformance(enabled: boolean) {
  // The service collects as soon as it is opened.
  if (!enabled || !hasFirebase()) return;
  const [app, { getPerformance }] = await Promise.all([openFirebase(), import('firebase/performance')]);
  getPerformance(app);
}

/** Browsers time their requests by themselves. */
export const startHttpMetric = (_address: string, _method: string) => ({
  setHttpResponseCode(_code: number | null) {},
  setResponseContentType(_type: string | null) {},
  setResponsePayloadSize(_bytes: number | null) {},
  stop() {},
});
