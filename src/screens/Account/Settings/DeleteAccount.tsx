import { useState } from 'react';
import { Text } from '#/components/kit';
import { Section } from '#/components/Section';
import { translate } from '#/core/texts';
import { DeleteAccountConfirmation } from '#/features/session/DeleteAccountConfirmation';
import { LinkRow } from '../LinkRow';

export function DeleteAccount() {
  const [isOpen, setOpen] = useState(false);
  return (
    <Section shadow="1" p="$0">
      <LinkRow testID="delete-account-btn" onPress={() => setOpen(true)}>
        <Text fontFamily="$heading" variant="title" color="$textLight900" textAlign="left">
          {translate('settings_screen.account_deletion.title')}
        </Text>
        <Text color="$grey500" textAlign="left">
          {translate('settings_screen.account_deletion.description')}
        </Text>
      </LinkRow>
      <DeleteAccountConfirmation
        texts="settings_screen.account_deletion.modal"
        isOpen={isOpen}
        onClose={() => setOpen(false)}
      />
    </Section>
  );
}
