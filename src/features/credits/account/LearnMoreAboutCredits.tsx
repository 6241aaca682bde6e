/*
 * Offers an entry that leads to the page explaining the credit currency. A press first reports the
 * event, together with the context for its errors, and then opens the page through the shared
 * hook.
 */
import { LearnMoreCreditsIcon } from '#/components/icons/LearnMoreCreditsIcon';
import { EVENTS, trackAccountEvent } from '#/core/analytics';
import { ExceptionContexts } from '#/core/reporting';
import { useOpenCreditsPage } from '../useOpenCreditsPage';
import { PageEntry } from '#/components/PageEntry';

export function LearnMoreAboutCredits() {
  const openPage = useOpenCreditsPage();
  const open = () => {
    trackAccountEvent(
      EVENTS.LEARN_MORE_CREDITS_CURRENCY,
      ExceptionContexts.LEARN_MORE_CREDITS_CURRENCY_ERROR,
    );
    // The page is chosen by this name, which has to be one that the hook's opener accepts.
    openPage('LearnMoreCreditsCurrency');
  };
  return (
    <PageEntry
      testID="take-a-tour-nav"
      title="learn_more_credit_currency"
      picture={<LearnMoreCreditsIcon />}
      button={{ text: 'learn_more' }}
      onPress={open}
    />
  );
}
