/*
 * Picks the one thing to show for a listing's status: a loader, a notice, an alert or nothing. The
 * checks run from top to bottom and the first that fits wins.
 */
import { Box } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { Section } from '#/components/Section';
import { LISTING_STATUS } from '#/features/listings';
import { DeletedAlert } from '#/features/listings/EmptyListings';
import { PausedListing, RejectedListing } from './notices';

interface RenderStatusBlockerProps {
  status: string;
  rejectedReasonCode?: string;
  /** The day on which a paused listing is deleted. */
  lastStatusChange?: string;
  refreshing: boolean;
}

/** Why a listing is not on the marketplace. */
export function RenderStatusBlocker({
  status,
  rejectedReasonCode,
  lastStatusChange,
  refreshing,
}: RenderStatusBlockerProps) {
  // Comes first, so no notice shows during a refresh, whatever the status.
  if (refreshing) {
    return (
      <Box h={250}>
        <Loader minH={200} />
      </Box>
    );
  }
  // A rejected listing without a code falls through to null.
  if (status === LISTING_STATUS.REJECTED && rejectedReasonCode) {
    return (
      <Section mt="$0">
        <RejectedListing rejectedReasonCode={rejectedReasonCode} />
      </Section>
    );
  }
  // The notice is built around the date, so a paused listing without one gets none.
  if (status === LISTING_STATUS.PAUSED && lastStatusChange) {
    return (
      <Section mt="$0">
        <PausedListing lastStatusModifiedData={lastStatusChange} />
      </Section>
    );
  }
  if (status === LISTING_STATUS.DELETED || status === LISTING_STATUS.ARCHIEVED) return <DeletedAlert />;
  return null;
}
