import { refuse } from '../http/answer';
import type { CallRequest } from '../http/request';

/** The manners that all calls of the auction back office share. */

export const fail = (status: number, error: string) =>
  refuse(status, { success: false, error, errors: [error] });

/** Ends the call when a rule has something against it. */
export function obey(refusal: string | null) {
  if (refusal) throw fail(422, refusal);
}

/** Bodies wrap their fields in the record's name: `{ offer: { … } }`. */
export const wrapped = ({ fields }: CallRequest, name: string): Record<string, unknown> =>
  Object(fields[name]);

export function pageOf<T>(rows: T[], { query }: CallRequest, size: number) {
  const page = Math.max(1, Math.floor(Number(query.get('page'))) || 1);
  return {
    rows: rows.slice((page - 1) * size, page * size),
    pagination: { current_page: page, total_pages: Math.ceil(rows.length / size), total_count: rows.length },
  };
}
