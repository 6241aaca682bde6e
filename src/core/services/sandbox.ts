/** Whether this build talks to the local back end, which also stands in for the outside services. */
export const isSandbox = process.env.EXPO_PUBLIC_SANDBOX === '1';
