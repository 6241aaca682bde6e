import { useHeaderBack } from '#/components/BackButton/useHeaderBack';
import { images } from '#/components/images';
import { ACCOUNT_TYPES } from '#/core/vocabulary';
import { useCurrentAccountType } from '#/features/session';
import { Outcome, useIsFromHome } from './Outcome';

/** The application is with the marketplace's team. */
export function SetupAccountReviewScreen() {
  const isDealer = useCurrentAccountType() === ACCOUNT_TYPES.DEALER_ACCOUNT;
  useHeaderBack(useIsFromHome() ? undefined : 'SelectAccountScreen');
  return (
    <Outcome
      texts="setup_account_review_screen"
      picture={{
        source: isDealer ? images.onboarding.slide1 : images.onboarding.slide4,
        w: 220,
        h: 200,
        alt: 'Setup Account In Review',
      }}
    />
  );
}
