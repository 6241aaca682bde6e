/*
 * Wraps the picture circle in a button that opens a sheet of picture sources. Whether the sheet is
 * open is kept here, while the sources and the callbacks for a picked or deleted picture pass
 * straight through to the sheet.
 */
import { type ComponentProps, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { IC_EDIT } from '../../Assets/Images';
import { useIsZiredoDed } from '../../Config/tenants';
import { Colors } from '../../Theme/Colors';
import { translate } from '../../Translations/translate';
import { PictureSourceSheet } from '../../Uploads/PictureSourceSheet';
import { Icon } from '../../Widgets/Icon';
import { CircleView, type CircleViewProps } from './CircleView';

/**
 * The sheet's open and onClose are left out because this component sets them itself.
 */
type ChangeableAvatarProps = CircleViewProps &
  Omit<ComponentProps<typeof PictureSourceSheet>, 'open' | 'onClose'>;

/** The user's own picture. Inside the dealer app it is only shown. */
export function ChangeableAvatar({ url, size, isLoading, ...sheet }: ChangeableAvatarProps) {
  const isInDealerApp = useIsZiredoDed();
  const [isChoosing, setChoosing] = useState(false);

  const circle = <CircleView url={url} size={size} isLoading={isLoading} />;
  // This return comes after both hooks, so they run in the same order whichever way the tenant
  // check turns out.
  if (isInDealerApp) return circle;

  return (
    <View>
      <Pressable
        role="button"
        aria-label={translate('Controls.changePicture')}
        onPress={() => setChoosing(true)}
      >
        {circle}
        <View style={styles.badge}>
          <Icon img={IC_EDIT} size={26} />
        </View>
      </Pressable>
      <PictureSourceSheet {...sheet} open={isChoosing} onClose={() => setChoosing(false)} />
    </View>
  );
}

/**
 * The radius of 13 is half the icon's 26, which makes the badge round.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: '3%',
    bottom: '3%',
    borderRadius: 13,
    backgroundColor: Colors.primary,
  },
});
