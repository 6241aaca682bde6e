import { Button, ButtonText, Center, Heading } from '#/components/kit';
import { SCREENS, useRoutes } from '#/core/routes';
import { useFormatMessage } from '#/core/texts';
import {
  useCurrentSelectedAccount,
  useIsAutoAgent,
  useTotalAccountCount,
  useTrackedLogout,
} from '#/features/session';

/** What the Account tab must already do while it is still to be built: change the agency account, and log out. */
export function AccountStandIn() {
  const formatMessage = useFormatMessage();
  const routes = useRoutes();
  const logout = useTrackedLogout();
  const { agent_name: agency } = useCurrentSelectedAccount();
  const isAutoAgent = useIsAutoAgent();
  const canSwitch = useTotalAccountCount() > 0 && !isAutoAgent;
  return (
    <Center flex={1} bg="$white" p="$4" gap={16}>
      <Heading testID={`stand-in-${SCREENS.Account}`}>{agency ?? formatMessage('account')}</Heading>
      {canSwitch ? (
        <Button
          testID="account-info-manage-users"
          onPress={() => routes.open('AccountSelection', { setAccountPref: true })}
        >
          <ButtonText>{`${formatMessage('account')} ${formatMessage('switch')}`}</ButtonText>
        </Button>
      ) : null}
      <Button testID="logout-btn" variant="outline" onPress={logout}>
        <ButtonText>{formatMessage('logout')}</ButtonText>
      </Button>
    </Center>
  );
}
