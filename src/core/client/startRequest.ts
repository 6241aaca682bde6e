import { sessionMark } from '#/core/storage';

const newest = new Map<string, symbol>();

/**
 * Call it before a request; what it returns tells afterwards whether the answer still counts. It no longer does once
 * the user has signed out or chosen another account, or once a newer request of the same list has started:
 *
 *     const isCurrent = startRequest('listings');
 *     const body = await fetchNext(address);
 *     if (!isCurrent()) return;
 *
 * Ask in the failure branch as well.
 */
export function startRequest(list?: string) {
  const mark = sessionMark();
  const ticket = Symbol(list);
  if (list) newest.set(list, ticket);
  return () => mark === sessionMark() && (!list || newest.get(list) === ticket);
}
