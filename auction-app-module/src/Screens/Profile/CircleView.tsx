/*
 * Draws a round picture in one of three fixed sizes, with a spinner or a placeholder icon in its
 * stead when there is no picture to show.
 */
import { StyleSheet, View } from 'react-native';
import { IC_USER_PROFILE } from '../../Assets/Images';
import { Colors } from '../../Theme/Colors';
import { Icon } from '../../Widgets/Icon';
import { RemotePicture } from '../../Widgets/ListingImageView';
import { Loader } from '../../Widgets/Loader';

/** The sizes of the circle, and of the placeholder in each. */
const PLACEHOLDER_SIZES = { 74: 30, 90: 40, 120: 55 };

export interface CircleViewProps {
  url: string | undefined;
  /**
   * Narrowed to 74, 90 or 120, so the placeholder lookup finds a size for each allowed value.
   */
  size: keyof typeof PLACEHOLDER_SIZES;
  isLoading?: boolean;
}

/** A person's picture. */
export function CircleView({ url, size, isLoading }: CircleViewProps) {
  // Loading comes before the address, so a known picture gives way to the spinner. At size 90 the
  // radius is 45 and the placeholder 40.
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}>
      {isLoading ? (
        <Loader loading />
      ) : url ? (
        <RemotePicture testID="avatar-picture" url={url} contentFit="cover" />
      ) : (
        <Icon img={IC_USER_PROFILE} size={PLACEHOLDER_SIZES[size]} tintColor={Colors.primary} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.lightishGrey,
  },
});
