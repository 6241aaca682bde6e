import { getAllListingsURL } from './filters';
import type { Listing } from './listing';
import { fetchListingsDetails, fetchListingsPage, isMissing } from './listingsApi';

/** So many are asked for one by one. More of them come by the page. */
const FEW = 10;
const LARGE_PAGE = 100;

/**
 * Tells how listings stand at the back end, each as soon as its record is there. A deleted one is told without a record, or
 * not at all when many are asked for: the pages leave it out. Fails when some could not be had.
 */
export async function fetchRecords(ids: string[], tell: (id: string, record: Listing | undefined) => void) {
  if (ids.length <= FEW) {
    const all = await Promise.allSettled(
      ids.map(async id => {
        const answer = await fetchListingsDetails(id);
        tell(id, isMissing(answer) ? undefined : answer);
      }),
    );
    for (const each of all) if (each.status === 'rejected') throw each.reason;
    return;
  }
  const missing = new Set(ids);
  // What was changed last comes first.
  let address: string | undefined = `${getAllListingsURL()}?limit=${LARGE_PAGE}&sort_by=updated_desc`;
  while (address && missing.size) {
    const page = await fetchListingsPage(address, undefined, undefined);
    for (const record of page.rows) if (missing.delete(record.id)) tell(record.id, record);
    address = page.next;
  }
}
