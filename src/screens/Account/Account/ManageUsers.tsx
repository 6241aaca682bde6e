import { isWeb } from '@sellvane/platform/device';
import { directed } from '@sellvane/platform/mirror/directed';
import { ManageUsersIcon } from '#/components/icons/ManageUsersIcon';
import { HStack, Text } from '#/components/kit';
import { PageEntry } from '#/components/PageEntry';
import { Section } from '#/components/Section';
import { SectionTitle } from '#/components/SectionTitle';
import { useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';
import { useIsAutoAgent, useTotalAccountCount } from '#/features/session';
import { LinkRow } from '../LinkRow';

/** An owner manages the staff from here; an employee changes to another agency. */
export function ManageUsers() {
  const routes = useRoutes();
  const isLarge = useIsLargeLayout();
  const isAutoAgent = useIsAutoAgent();
  const agencies = useTotalAccountCount();
  if (!isAutoAgent && agencies <= 0) return null;

  const open = () =>
    isAutoAgent ? routes.open('UserProfiles') : routes.open('AccountSelection', { setAccountPref: true });

  if (isAutoAgent && isWeb && isLarge) {
    return (
      <Section testID="account-info-manage-users" shadow="1" gap="$3">
        <SectionTitle text="manage_users" />
        <HStack>
          <PageEntry
            testID="manage-users-btn"
            title="account_screen.manage_users.desc"
            picture={<ManageUsersIcon />}
            button={{ text: 'manage_users' }}
            onPress={open}
          />
        </HStack>
      </Section>
    );
  }
  return (
    <Section testID="account-info-manage-users" shadow="1" p="$0">
      <LinkRow testID="manage-users-btn" onPress={open}>
        <Text fontFamily="$heading" fontSize={isLarge ? 20 : 18} color="$textLight900" textAlign="left">
          {isAutoAgent
            ? translate('manage_users')
            : directed(
                `${translate('account')} ${translate('switch')}`,
                `${translate('switch')} ${translate('account')}`,
              )}
        </Text>
      </LinkRow>
    </Section>
  );
}
