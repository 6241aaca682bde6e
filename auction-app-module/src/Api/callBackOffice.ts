import type { Page } from '@sellvane/platform/lists/paging';
import { flag, listOf, type Reader, record, text, wholeNumber } from '@sellvane/platform/readers';
import { RequestError } from '@sellvane/platform/requests/RequestError';
import { type Answer, GET, type Method, performRequest } from '../Client/performRequest';
import { getBaseUrl } from './getBaseUrl';

/** An address of the back office, its values encoded: at`api/users/${id}`. */
export const at = (pieces: TemplateStringsArray, ...values: (string | number)[]) =>
  getBaseUrl() + String.raw(pieces, ...values.map(value => encodeURIComponent(value)));

const readOutcome = record({ success: flag });

/** The back office also says no with a good status. */
export const isRefusal = (body: unknown) => readOutcome(body)?.success === false;

/** What `read` makes of an answer. It throws when that is nothing, and when the back office has refused. */
export function recordOf<Value>({ status, data: body }: Answer, read: Reader<Value>): Value {
  const value = isRefusal(body) ? undefined : read(body);
  if (value === undefined) {
    throw new RequestError('refused', 'The back office did not send what was asked for', { status, body });
  }
  return value;
}

export const callBackOffice = async <Value>(
  method: Method,
  address: string,
  read: Reader<Value>,
  body?: object,
) => recordOf(await performRequest(method, address, body), read);

/** Reads one field of an answer. */
export const field =
  <Value>(name: string, read: Reader<Value>): Reader<Value> =>
  sent =>
    read((Object(sent) as Record<string, unknown>)[name]);

/** For answers that need hold nothing. */
export const readMessage = (sent: unknown) => ({ message: field('message', text)(sent) });

/** One page of a list that the answer holds under `name`. */
export const getPage = <Row>(address: string, name: string, readRow: Reader<Row>, page = 1) =>
  callBackOffice(GET, address, (sent): Page<Row, number> | undefined => {
    const rows = field(name, listOf(readRow))(sent);
    const pages = field('pagination', field('total_pages', wholeNumber))(sent) ?? 1;
    return rows && { rows, next: page < pages ? page + 1 : undefined };
  });

export const andPage = (page?: number) => (page ? `&page=${page}` : '');
