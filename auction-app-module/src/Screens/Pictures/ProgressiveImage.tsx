import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { PICTURE_HEIGHT } from '../../Helpers/pictures';
import { Colors } from '../../Theme/Colors';
import { getMainLogo } from '../../Theme/getMainLogo';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { Icon } from '../../Widgets/Icon';
import { RemotePicture } from '../../Widgets/ListingImageView';

interface ProgressiveImageProps {
  imageSource: string;
  /** Its place among the pictures, from 1. */
  number: number;
  onImagePress: () => void;
}

/** A row of the picture list: the tenant's logo until the picture is there. */
export function ProgressiveImage({ imageSource, number, onImagePress }: ProgressiveImageProps) {
  const [loaded, setLoaded] = useState<string>();
  return (
    <Pressable
      role="button"
      aria-label={`${translate('Controls.picture')} ${number}`}
      testID={`list-picture-${number}`}
      style={styles.row}
      onPress={onImagePress}
    >
      {loaded !== imageSource && <Icon img={getMainLogo()} size={150} tintColor={Colors.darkGrey} />}
      <RemotePicture url={imageSource} onLoad={() => setLoaded(imageSource)} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: PICTURE_HEIGHT,
    marginBottom: MetricsSizes.small,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
