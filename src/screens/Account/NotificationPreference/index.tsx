import { Form } from '#/components/Form';
import { Icon } from '#/components/Icon';
import { Text } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { Screen } from '#/components/Screen';
import { useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import { AUCTION_ACCOUNT_STATUS } from '#/core/vocabulary';
import { useUserInfoAuctionProfile } from '#/features/session';
import { LinkRow } from '../LinkRow';
import { GroupBlock } from './GroupBlock';
import { NotificationBottom } from './NotificationBottom';
import { NotificationItem } from './NotificationItem';
import { useNotificationPreferences } from './useNotificationPreferences';

export function NotificationPreference() {
  const routes = useRoutes();
  const hasAuctions = useUserInfoAuctionProfile()?.status === AUCTION_ACCOUNT_STATUS.ACTIVE;
  const preferences = useNotificationPreferences();
  const { groups, isMasterOn, isPermitted } = preferences;

  if (preferences.isLoading) return <Loader isPage />;

  return (
    <Screen bg="$white" py="$0">
      <Form
        buttonTitle={translate('account_screen.notification.update_preferences')}
        buttonProps={{ testID: 'update-preferences-btn', isDisabled: !preferences.changesMade }}
        isLoading={preferences.isUpdating}
        onSubmit={preferences.onUpdate}
        scrollViewProps={{ testID: 'notification-preferences-settings', bounces: false }}
      >
        <NotificationItem
          itemkey="turn-on-notification"
          title={translate('account_screen.notification.turnOnNotification')}
          description={translate('account_screen.notification.thisToggleImpactBoth')}
          icon={<Icon name="notifications-active" size="md" color="$primary600" />}
          selected={isMasterOn}
          onSwitch={preferences.onToggleMaster}
        />
        {groups?.map(group => (
          <GroupBlock
            key={group.slug}
            group={group}
            selection={preferences.selectedNotification}
            isDisabled={!isMasterOn || !isPermitted}
            onSwitch={preferences.onToggleGroup}
          />
        )) ?? <LoadFailure my="$8" onRetry={preferences.onLoadAgain} />}
        {hasAuctions ? (
          <LinkRow
            testID="auction-preferences-btn"
            mt="$4"
            borderWidth="$1"
            borderColor="$grey100"
            borderRadius="$md"
            onPress={() => routes.open('AuctionNotificationPreference')}
          >
            <Text fontFamily="$medium" color="$grey900" textAlign="left">
              {translate('account_screen.notification.auctionAccount')}
            </Text>
          </LinkRow>
        ) : null}
      </Form>
      <NotificationBottom
        open={preferences.isSheetOpen}
        isNotificationTurnedOn={!isPermitted}
        onClose={preferences.onCloseSheet}
      />
    </Screen>
  );
}
