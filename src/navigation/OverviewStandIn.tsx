import { Center, Heading, HStack } from '#/components/kit';
import { TabScreen } from '#/components/TabScreen';
import { SCREENS } from '#/core/routes';
import { useFormatMessage } from '#/core/texts';
import { checkPermission } from '#/core/utilities';
import { AccountSwitcher, AuctionBanner } from '#/features/accountSwitcher';
import { PermissionCodename, useAllPermissions, useIsRentalAgentType } from '#/features/session';

/** What the home tab must already do while it is still to be built: lead to the auction account. */
export function OverviewStandIn() {
  const formatMessage = useFormatMessage();
  const isRentalAgent = useIsRentalAgentType();
  const mayBid = checkPermission(useAllPermissions(), PermissionCodename.PAUSE_UNPAUSE_LISTINGS);
  return (
    <TabScreen safeArea>
      <HStack h={56} px="$4" alignItems="center" justifyContent="flex-end" bg="$white">
        <AccountSwitcher />
      </HStack>
      {mayBid && !isRentalAgent ? <AuctionBanner /> : null}
      <Center flex={1} p="$4">
        <Heading testID={`stand-in-${SCREENS.Overview}`}>{formatMessage('overview')}</Heading>
      </Center>
    </TabScreen>
  );
}
