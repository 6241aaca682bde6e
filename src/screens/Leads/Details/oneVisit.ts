/** For queries that are asked once when their screen opens, and kept neither in memory nor on the device after it. */
export const ONE_VISIT = {
  gcTime: 0,
  retry: false,
  refetchOnWindowFocus: false,
  refetchOnReconnect: false,
} as const;
