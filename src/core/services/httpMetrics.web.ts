/** Browsers time their requests by themselves. */
export const startHttpMetric = (_address: string, _method: string) => ({
  setHttpResponseCode(_code: number | null) {},
  setResponseContentType(_type: string | null) {},
  setResponsePayloadSize(_bytes: number | null) {},
  stop() {},
});
