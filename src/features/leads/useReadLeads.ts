import { inTurn } from '@sellvane/platform/requests/inTurn';
import { useEffect, useState } from 'react';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { getReadLeads, saveReadLeads } from '#/core/storage';
import type { Lead } from './lead';

type LeadId = Lead['lead_id'];

async function readStored(): Promise<LeadId[]> {
  const { leads } = JSON.parse((await getReadLeads()) ?? '{}') as { leads?: unknown };
  return Array.isArray(leads) ? leads : [];
}

/** Each write begins with what the one before has left, whichever list it came from. */
const queue = inTurn();

async function store(id: LeadId) {
  // A text that cannot be read is replaced, or no mark would ever be kept again.
  const stored = await readStored().catch((): LeadId[] => []);
  if (!stored.includes(id)) await saveReadLeads([...stored, id]);
}

/** The leads that were opened on this device. */
export function useReadLeads() {
  const [readLeads, setReadLeads] = useState<ReadonlySet<LeadId>>(new Set());
  const add = (ids: LeadId[]) => setReadLeads(known => new Set([...known, ...ids]));

  useEffect(() => {
    queue(readStored).then(add, reportAs(ExceptionContexts.GET_READ_LEADS_EXCEPTION));
  }, []);

  const markRead = (id: LeadId) => {
    add([id]);
    queue(() => store(id)).catch(reportAs(ExceptionContexts.SAVE_READ_LEADS_EXCEPTION));
  };

  return { readLeads, markRead };
}
