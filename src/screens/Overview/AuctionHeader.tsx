import { LogoIcon } from '#/components/icons/LogoIcon';
import { Box, HStack } from '#/components/kit';
import { checkPermission } from '#/core/utilities';
import { AccountSwitcher } from '#/features/accountSwitcher';
import { NotificationBtn } from '#/features/notifications';
import { PermissionCodename, useAllPermissions } from '#/features/session';
import { column } from './column';

export function AuctionHeader() {
  const getsAlerts = checkPermission(useAllPermissions(), PermissionCodename.ALERTS);
  return (
    <Box bg="$singletons50" borderBottomWidth="$1" borderColor="$backgroundLight100">
      <HStack
        {...column}
        py="$2"
        ps="$3"
        pe="$2"
        $lg-ps="$6"
        $lg-pe="$5"
        alignItems="center"
        justifyContent="space-between"
      >
        <LogoIcon />
        <HStack alignItems="center">
          <AccountSwitcher />
          {getsAlerts ? <NotificationBtn /> : null}
        </HStack>
      </HStack>
    </Box>
  );
}
