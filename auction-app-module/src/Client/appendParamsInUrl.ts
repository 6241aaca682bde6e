export type Params = Map<string, string | number>;

/** Keys go out as they stand: the back office expects its brackets unencoded. */
export function appendParamsInUrl(address: string, params?: Params) {
  if (!params?.size) return address;
  return `${address}?${Array.from(params, ([key, value]) => `${key}=${encodeURIComponent(value)}`).join('&')}`;
}
