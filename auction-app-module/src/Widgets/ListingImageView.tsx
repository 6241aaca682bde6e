import { Image, type ImageProps } from 'expo-image';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../Theme/Colors';
import { getMainLogo } from '../Theme/getMainLogo';
import { FontSize, MetricsSizes } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { CustomFontTextView } from './CustomFontTextView';
import { Icon } from './Icon';
import { NonGccBadge } from './NonGccBadge';

interface ListingImageViewProps {
  /** Without it the tenant's logo is shown. */
  imageUrl: string | undefined;
  assembly: string | undefined;
  /** The bidder has bid on this car. */
  isCompeting?: boolean;
  /** Its size. */
  style: StyleProp<ViewStyle>;
}

/** The picture of a car's card, with what is stuck on it. */
export function ListingImageView({ imageUrl, assembly, isCompeting, style }: ListingImageViewProps) {
  return (
    <View style={[styles.tile, style]}>
      {imageUrl ? (
        // No fading: a list hands its cards on to other cars many times a second.
        <RemotePicture url={imageUrl} contentFit="cover" transition={0} />
      ) : (
        <Icon img={getMainLogo()} style={styles.logo} />
      )}
      <NonGccBadge assembly={assembly} />
      {isCompeting ? (
        <CustomFontTextView style={styles.tag}>{translate('OfferDetail.competingText')}</CustomFontTextView>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    borderRadius: 6,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.lightOrangeColor,
  },
  logo: { width: '88%', height: 35 },
  tag: {
    position: 'absolute',
    left: 8,
    bottom: 8,
    paddingHorizontal: MetricsSizes.medium,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: FontSize.small,
    lineHeight: 22,
    color: Colors.orangeLightShade,
    backgroundColor: Colors.lightYellow,
  },
});

/** A cached picture from the network that fills the box around it, fitted whole, and fades in once it is there. */
export function RemotePicture({ url, ...image }: { url: string | undefined } & ImageProps) {
  return (
    <Image
      accessibilityLabel=""
      source={url}
      recyclingKey={url}
      contentFit="contain"
      cachePolicy="memory-disk"
      transition={150}
      // A browser would drag the picture off the page in place of a swipe.
      draggable={false}
      style={StyleSheet.absoluteFill}
      {...image}
    />
  );
}
