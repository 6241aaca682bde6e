import { STORAGE } from './keys';
import { storage } from './storage';

/** The JSON text of `{leads: ids}`. */
export const getReadLeads = async () => storage.getString(STORAGE.READ_LEADS);

export async function saveReadLeads(leads: (number | string)[]) {
  storage.set(STORAGE.READ_LEADS, JSON.stringify({ leads }));
}
