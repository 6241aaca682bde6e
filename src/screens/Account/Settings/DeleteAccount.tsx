import { leftToRight } from '@sellvane/platform/mirror/directed';
import { useState } from 'react';
import { Text } from '#/components/kit';
import { Section } from '#/components/Section';
import { translate } from '#/core/texts';
import { useCurrentSelectedAccount, useOwnEmail } from '#/features/session';
import { DeleteAccountConfirmation } from '#/features/session/DeleteAccountConfirmation';
import { LinkRow } from '../LinkRow';

export function DeleteAccount() {
  const [isOpen, setOpen] = useState(false);
  const email = useOwnEmail();
  // An employee has no listings to lose: they are the agency's, and stay.
  const isEmployee = Boolean(useCurrentSelectedAccount().agent_user_id);
  return (
    <Section shadow="1" p="$0">
      <LinkRow testID="delete-account-btn" onPress={() => setOpen(true)}>
        <Text fontFamily="$heading" variant="title" color="$textLight900" textAlign="left">
          {translate('settings_screen.account_deletion.title')}
        </Text>
        <Text color="$grey500" textAlign="left">
          {translate('settings_screen.account_deletion.description')}
        </Text>
        {email ? (
          <Text color="$grey500" textAlign="left" style={leftToRight}>
            {email}
          </Text>
        ) : null}
      </LinkRow>
      <DeleteAccountConfirmation
        texts={
          isEmployee
            ? 'select_account_screen.delete_account_confirmation.modal'
            : 'settings_screen.account_deletion.modal'
        }
        isOpen={isOpen}
        onClose={() => setOpen(false)}
      />
    </Section>
  );
}
