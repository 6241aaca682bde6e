import { auctionMoreTabEvents } from '../Analytics/eventParams';
import { QJA_ViEW_PREFERENCES } from '../Analytics/events';
import { triggerEvent } from '../Analytics/triggerEvent';
import { useAuctionUser } from '../State/hooks';

/** Counts a visit to the preferences, or to one of them: always as a tap on the row of the More tab. */
export function useTrackPreferencesView() {
  const user = useAuctionUser();
  return () =>
    triggerEvent(QJA_ViEW_PREFERENCES, auctionMoreTabEvents(user, QJA_ViEW_PREFERENCES, 'Preferences'));
}
