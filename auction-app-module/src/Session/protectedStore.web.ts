import type { ProtectedStore } from './protectedStore';

/** Browsers have no keystore. */
export const protectedStore: ProtectedStore | null = null;
