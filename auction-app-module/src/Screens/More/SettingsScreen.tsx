/*
 * Lays out the More tab as one scrolling column: the avatar, the user's name and email, then the
 * menu. A freshly picked picture takes precedence over the stored one, and the same picked files
 * are handed on to the menu, which passes them to the profile route.
 */
import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CAMERA, DELETE_FILE, GALLERY } from '../../Constants/Constants';
import { useAuctionUser } from '../../State/hooks';
import { FontSize, MetricsSizes } from '../../Theme/sizes';
import { useColumn } from '../../Widgets/column';
import { ScreenFrame } from '../../Widgets/ScreenFrame';
import { ChangeableAvatar } from '../Profile/ChangeableAvatar';
import { useAvatar } from '../Profile/useAvatar';
import { UserInfo } from '../Profile/UserInfo';
import { useStoredPicture } from '../Profile/useStoredPicture';
import { ProfileOptions } from './ProfileOptions';

/** The More tab. */
export function SettingsScreen() {
  const user = useAuctionUser();
  const stored = useStoredPicture('original');
  const { pickedFiles, change, remove } = useAvatar();
  const { reach, column } = useColumn();
  // With nothing picked this is undefined, so the avatar falls back to `stored` and shows no
  // upload in progress.
  const [picked] = pickedFiles;
  // The avatar reaches 70 up into the top fifth of the screen.
  const aboveAvatar = Math.max(useWindowDimensions().height / 5 - 70, MetricsSizes.large);

  // In a window 800 high the padding above the avatar is 800 / 5 - 70 = 90. At 350 the subtraction
  // reaches 0, so `MetricsSizes.large` serves as the lower bound.
  return (
    <ScreenFrame testID="auction-more" edges={['top']}>
      {/* The avatar scrolls along: on a small or a turned phone it would leave the menu no room. */}
      <ScrollView showsVerticalScrollIndicator={false} style={reach} contentContainerStyle={column}>
        <View style={[styles.head, { paddingTop: aboveAvatar }]}>
          <ChangeableAvatar
            url={picked?.uri ?? stored}
            size={120}
            isLoading={picked?.isUploading}
            sources={[CAMERA, GALLERY, DELETE_FILE]}
            onPicked={change}
            onDelete={remove}
          />
          <UserInfo name={user?.first_name} email={user?.email} nameSize={FontSize.extraLarge} isCentred />
        </View>
        <ProfileOptions userImage={pickedFiles} />
      </ScrollView>
    </ScreenFrame>
  );
}

/**
 * `padding` sets all four sides of the head, but the `paddingTop` added at render wins at the top.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: MetricsSizes.extraLarge, padding: MetricsSizes.large },
});
