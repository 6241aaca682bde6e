import { useEffect, useEffectEvent } from 'react';
import { useHeaderBack } from '#/components/BackButton/useHeaderBack';
import { images } from '#/components/images';
import { useTrackSetupStep } from '#/features/documents';
import { Outcome, useIsFromHome } from './Outcome';

/** The application has just been sent. */
export function SetupAccountCompleteScreen() {
  const trackStep = useTrackSetupStep();
  const track = useEffectEvent(() =>
    trackStep({
      auction: 'EVENT_NAME_AUCTION_SETUP_SUCCESS',
      dealer: 'EVENT_NAME_DEALER_SETUP_SUCCESS',
    }),
  );
  useEffect(() => track(), []);
  useHeaderBack(useIsFromHome() ? 'PreLoginScreen' : 'SelectAccountScreen');
  return (
    <Outcome
      texts="setup_account_complete_screen"
      picture={{
        source: images.setup_account.paper_plane,
        w: 176,
        h: 91,
        alt: 'Setup Account Complete',
      }}
    />
  );
}
