/*
 * Loads the employees and the permission groups, and hands both as one object to the figures and
 * the table. Until both have data the two parts draw their loading state, and a failure of either
 * replaces them with a message. The button that opens an empty form stands beside the heading in a
 * large layout and floats over the page otherwise.
 */
import { Icon } from '#/components/Icon';
import { Button, ButtonText, Fab, FabLabel, ScrollView, VStack } from '#/components/kit';
import { LoadFailure } from '#/components/LoadFailure';
import { useRoutes } from '#/core/routes';
import { column } from '#/core/styles/column';
import { translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';
import { trackUserEvent, useGetEmployeeListQuery, useGetPermissionGroupsQuery } from '#/features/employees';
import { useAccountManagerInformation } from '#/features/session';
import { Page } from '../Page';
import { UsersStats } from './UsersStats';
import { UsersTable } from './UsersTable';

/** The last row can be scrolled clear of the floating button. */
const ROOM_FOR_BUTTON = 88;

/** Who else has access to the account. */
export function UserProfiles() {
  const routes = useRoutes();
  const isLarge = useIsLargeLayout();
  const managerEmail = useAccountManagerInformation()?.email;
  const list = useGetEmployeeListQuery();
  const groups = useGetPermissionGroupsQuery();

  // Only queries without data count. If a later refetch fails, the rows already loaded stay on the
  // screen.
  const missing = [list, groups].filter(query => !query.data);
  // One failed query is enough, but while it is being fetched again the page goes back to loading
  // instead of showing the failure.
  const hasFailed = missing.some(query => query.isError && !query.isFetching);
  // The filter comes before both parts, so the total above matches the rows below.
  const staff = {
    isLoading: missing.length > 0,
    // The account manager has access too, but is not the dealer's to change.
    employees: list.data?.filter(({ employee }) => employee !== managerEmail) ?? [],
    permissionGroups: groups.data ?? [],
  };

  // Without parameters the form has no id to look up, and takes the user for a new one.
  const addUser = () => {
    trackUserEvent('EVENT_NAME_ADD_USER_CLICKED');
    routes.open('UserInfoForm');
  };
  const plus = <Icon name="add" size="md" color="$white" me="$1" />;

  return (
    <Page>
      <ScrollView>
        <VStack style={column(1000)} p="$4" pb={ROOM_FOR_BUTTON} gap="$4">
          {hasFailed ? (
            <LoadFailure mt="$8" />
          ) : (
            <>
              <UsersStats {...staff}>
                {isLarge ? (
                  <Button testID="add-user" onPress={addUser}>
                    {plus}
                    <ButtonText>{translate('add_user')}</ButtonText>
                  </Button>
                ) : null}
              </UsersStats>
              <UsersTable {...staff} />
            </>
          )}
        </VStack>
      </ScrollView>
      {isLarge ? null : (
        <Fab testID="add-user" pe="$5" ps="$4" onPress={addUser}>
          {plus}
          <FabLabel fontFamily="$heading" lineHeight={24}>
            {translate('add_user')}
          </FabLabel>
        </Fab>
      )}
    </Page>
  );
}
