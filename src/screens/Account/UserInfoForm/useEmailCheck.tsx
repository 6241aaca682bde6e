import { useNavigation } from '@react-navigation/native';
import { isLate, useNewestOnly } from '@sellvane/platform/requests/lateAnswers';
import { useRef } from 'react';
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
  const check = useRef<{ email: string; answer: Promise<boolean> }>(undefined);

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
  };

  // The user may leave the page, or go on typing, before the answer comes.
  const isStillWanted = (email: string) => navigation.isFocused() && field.read() === email;

  const ask = async (email: string) => {
    try {
      const isAccepted = await newest(signal => checkSellvaneAccount(email, signal));
      if (isAccepted) return true;
      if (isStillWanted(email)) showReasons();
    } catch (error) {
      if (isLate(error)) return false;
      if (isStillWanted(email)) handleError(error);
    }
    check.current = undefined;
    return false;
  };

  /** Whether the page may go on with the address. It is asked about once, unless that has failed. */
  return async function checkEmail() {
    const email = field.read();
    if (check.current?.email !== email) check.current = { email, answer: ask(email) };
    return (await check.current.answer) && isStillWanted(email);
  };
}
