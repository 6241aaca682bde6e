import { auctionMoreTabEvents } from '../Analytics/eventParams';
import { QJA_ViEW_PREFERENCES } from '../Analytics/events';
import { triggerEvent } from '../Analytics/triggerEvent';
import { useAuctionUser } from '../State/useAuctionSelector';

/** Every way to the preferences, and into one of them, counts as the row of the More tab. */
export function useTrackPreferencesView() {
  const user = useAuctionUser();
  return () =>
    triggerEvent(QJA_ViEW_PREFERENCES, auctionMoreTabEvents(user, QJA_ViEW_PREFERENCES, 'Preferences'));
}
