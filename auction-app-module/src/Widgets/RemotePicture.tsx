import { Image, type ImageProps } from 'expo-image';
import { StyleSheet } from 'react-native';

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
