import type { PageSource } from '@sellvane/platform/lists/paging';
import { number } from '@sellvane/platform/readers';
import { entriesWith, orNone } from '@sellvane/platform/requests/received';
import { getBaseUrl, LEADS_CALL_RECORDING_URL, LEADS_CALL_TRACKING_URL } from '#/core/addresses';
import { answerWith, mayLackRight, read } from '#/core/client';

const CALLTRACKING_PAGE_SIZE = 20;

export interface CallTrackingRecord {
  client_number?: string;
  call_date?: string;
  status?: 'answered' | 'not answered';
  /** Never fetched: it only holds the call's id. */
  recording?: string;
}

interface CallsAnswer {
  data: CallTrackingRecord[];
  totalCount: number;
}

/** The tracked calls of the account, by their offset. */
export const callPages: PageSource<CallTrackingRecord, null, number> = {
  async fetchPage(_, offset = 0, signal) {
    const path = `${LEADS_CALL_TRACKING_URL}?limit=${CALLTRACKING_PAGE_SIZE}&offset=${offset}`;
    const answer = await read<CallsAnswer>(path, signal).catch(mayLackRight);
    const totalCount = number(answer.totalCount);
    const { data } = answerWith({ ...answer, data: orNone(answer.data, totalCount) }, 'data');
    const rows = entriesWith(data);
    const loaded = offset + rows.length;
    return { rows, totalCount, next: rows.length > 0 && loaded < (totalCount ?? 0) ? loaded : undefined };
  },
  keyOf: ({ call_date, client_number, recording }) => `${call_date} ${client_number} ${recording}`,
};

/** Where the sound of a call is streamed from, given its `recording`. */
export async function fetchCallRecording(recording: string) {
  const callId = recording.split('/').at(-2);
  if (!callId) throw new Error('The call names no recording');
  return getBaseUrl(LEADS_CALL_RECORDING_URL(callId));
}
