/*
 * Shows a person's picture, name and email above tabs with further details. The header follows the
 * tab: a tab change sets one flag, and that flag decides whose name, email and picture are drawn.
 * The tab bodies read the user from the store themselves, so they get no props from here.
 */
import { wholeNumber } from '@sellvane/platform/readers';
import { useState } from 'react';
import { auctionProfileEvents } from '../../Analytics/eventParams';
import { QJA_VIEW_DRE_INFO } from '../../Analytics/events';
import { triggerEvent } from '../../Analytics/triggerEvent';
import type { PROFILE_DETAIL_SCREEN } from '../../Constants/RouteNames';
import { useParams } from '../../Navigation/params';
import { useMarkAlertRead } from '../../Requests/useMarkAlertRead';
import { useAuctionUser } from '../../State/hooks';
import { translate } from '../../Translations/translate';
import { CustomHeader } from '../../Widgets/CustomHeader';
import { CustomTabs } from '../../Widgets/CustomTabs';
import { ScreenFrame } from '../../Widgets/ScreenFrame';
import { ManagerDetails } from './ManagerDetails';
import { OwnDetails } from './OwnDetails';
import { ProfileView } from './ProfileView';
import { useStoredPicture } from './useStoredPicture';

/** The user's own details, and those of the relationship manager ("DRE") if there is one. */
export function ProfileDetailScreen() {
  const user = useAuctionUser();
  const stored = useStoredPicture('original');
  const { userImage, comingFromNotification, notificationId } = useParams<typeof PROFILE_DETAIL_SCREEN>();
  const [isOnManager, setOnManager] = useState(false);
  // The id counts only when the screen was opened from a notification; otherwise the hook gets
  // undefined. It is called on each render either way, as hooks must be.
  useMarkAlertRead(comingFromNotification ? wholeNumber(notificationId) : undefined);

  // Index 1 is the manager because that tab comes second in the routes. The event goes out on each
  // change to that tab, not just the first.
  const onIndexChanged = (index: number) => {
    setOnManager(index === 1);
    if (index === 1) triggerEvent(QJA_VIEW_DRE_INFO, auctionProfileEvents(QJA_VIEW_DRE_INFO, 'DRE Info'));
  };

  // The keys "Profile" and "Dre" must match those of sceneObject, which ties each tab to its body.
  const own = { key: 'Profile', title: translate('Profile_Detail') } as const;
  const manager = { key: 'Dre', title: translate('Assigned_DRE') } as const;
  const person = isOnManager ? user?.assignee : user;

  // On the manager's tab a missing picture leaves the placeholder and never falls back to the
  // user's own. On the user's tab the stored address comes first, then the image passed with the
  // route.
  return (
    <ScreenFrame testID="auction-profile">
      <CustomHeader title={translate('TabBar.profile')} />
      <ProfileView
        name={person?.first_name}
        email={person?.email}
        picUrl={isOnManager ? user?.assignee?.picture?.url : (stored ?? userImage?.[0]?.uri)}
      />
      <CustomTabs
        routesObject={user?.assignee ? [own, manager] : [own]}
        sceneObject={{ Profile: <OwnDetails />, Dre: <ManagerDetails /> }}
        onIndexChanged={onIndexChanged}
        tabBarStyle={{ borderBottomWidth: 0 }}
      />
    </ScreenFrame>
  );
}
