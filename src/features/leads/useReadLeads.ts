import { getReadLeads, saveReadLeads, useKept } from '#/core/storage';
import type { Lead } from './lead';

/** The leads that were opened on this device, whichever list they were opened from. */
export function useReadLeads() {
  const [{ leads }, setReadLeads] = useKept(getReadLeads, saveReadLeads);
  return {
    readLeads: new Set(leads),
    // Another list, or a quick tap, may have added some since this one was drawn.
    markRead: (id: Lead['lead_id']) =>
      setReadLeads({ leads: [...new Set([...getReadLeads().leads, ...leads, id])] }),
  };
}
