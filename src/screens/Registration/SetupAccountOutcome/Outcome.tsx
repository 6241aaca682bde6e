import type { ComponentProps } from 'react';
import { ScrollView } from '#/components/kit';
import { Notice } from '#/components/Notice';
import { QuestionLine } from '#/components/QuestionLine';
import { Screen } from '#/components/Screen';
import { contactSellvane } from '#/core/links';
import { SCREENS, useParams } from '#/core/routes';
import { useLogout } from '#/core/session';
import { column } from '#/core/styles/column';
import { translate } from '#/core/texts';
import { ACCOUNT_TYPES } from '#/core/vocabulary';
import { useIsWideWindow } from '#/core/windowSize';
import { useCurrentAccountType } from '#/features/session';

interface OutcomeProps extends Pick<ComponentProps<typeof Notice>, 'picture' | 'children'> {
  /** The outcome's part of the catalogue. */
  texts: 'setup_account_review_screen' | 'setup_account_reject_screen' | 'setup_account_complete_screen';
}

/** Whether the screen was opened from the home screen of a signed-in dealer. All three outcomes are opened with the same. */
export const useIsFromHome = () => useParams<'SetupAccountReviewScreen'>()?.fromScreen === SCREENS.Overview;

/** Tells an applicant where the registration stands, and whom to ask. */
export function Outcome({ texts, picture, children }: OutcomeProps) {
  const logout = useLogout();
  const isFromHome = useIsFromHome();
  const isWide = useIsWideWindow();
  const accountType =
    useCurrentAccountType() === ACCOUNT_TYPES.DEALER_ACCOUNT ? 'dealer_account' : 'auction_account';

  return (
    <Screen safeArea>
      <ScrollView
        // As in a form, what follows stays in sight, and a wide window has everything at its top.
        flexGrow={isWide ? 0 : 1}
        flexShrink={1}
        contentContainerStyle={{ ...column(560), flexGrow: 1 }}
      >
        <Notice
          picture={picture}
          title={translate(`${texts}.title`)}
          text={translate(`${texts}.${accountType}.description`)}
        >
          {children}
        </Notice>
      </ScrollView>
      <QuestionLine
        question={translate(`${texts}.questions`)}
        answer={translate(`${texts}.contact_us`)}
        onPress={() => void contactSellvane()}
      />
      {isFromHome ? null : (
        <QuestionLine
          question={translate(`${texts}.have_another_account`)}
          answer={translate(`${texts}.login`)}
          onPress={() => void logout()}
        />
      )}
    </Screen>
  );
}
