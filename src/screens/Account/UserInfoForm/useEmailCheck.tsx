import { useNavigation } from '@react-navigation/native';
import { isDrawnByBrowser } from '@sellvane/platform/device';
import { isLate, useNewestOnly } from '@sellvane/platform/requests/lateAnswers';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Text, VStack } from '#/components/kit';
import { useApiErrorHandler } from '#/core/requests';
import { useActionDialog } from '#/core/state/dialogState';
import { translate } from '#/core/texts';
import { checkSellvaneAccount } from '#/features/employees';

const REASONS = [1, 2, 3, 4] as const;

interface EmailField {
  read: () => string;
  clear: () => void;
}

/** Asks the back end whether the owner of the typed address may become an employee, and says why not. */
export function useEmailCheck(field: EmailField) {
  const dialog = useActionDialog();
  const navigation = useNavigation();
  const newest = useNewestOnly();
  const { handleError } = useApiErrorHandler();
  /** The address that is being asked about, or has been accepted. */
  const [check, setCheck] = useState<{ email: string; isAccepted: boolean }>();

  const showReasons = () => {
    dialog.show(
      translate('user_profile_general_message'),
      <VStack gap="$1" mb="$2">
        {REASONS.map(reason => (
          <Text key={reason} textAlign="left">
            {`- ${translate(`user_profile_general_message_reason_${reason}`)}`}
          </Text>
        ))}
      </VStack>,
      [
        {
          label: translate('close'),
          testID: 'send-user-invite-close-btn',
          buttonType: 'solid',
          callback: dialog.closeThen(field.clear),
        },
      ],
      'stretch',
    );
    // A browser's dialog takes the focus by itself, and gives it back.
    if (!isDrawnByBrowser) Keyboard.dismiss();
  };

  const checkForSellvaneAccount = () => {
    const email = field.read();
    if (email === check?.email) return;
    setCheck({ email, isAccepted: false });
    // The field also loses its focus to whoever leaves the page, and may be typed in again meanwhile.
    const isStillWanted = () => navigation.isFocused() && field.read() === email;

    newest(() => checkSellvaneAccount(email)).then(
      isAccepted => {
        setCheck(isAccepted ? { email, isAccepted } : undefined);
        if (!isAccepted && isStillWanted()) showReasons();
      },
      (error: unknown) => {
        if (isLate(error)) return;
        setCheck(undefined);
        if (isStillWanted()) handleError(error);
      },
    );
  };

  return { check, checkForSellvaneAccount };
}
