import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

export interface IconProps {
  img: ImageSourcePropType | undefined;
  /** Width and height, unless the style says otherwise. */
  size?: number;
  tintColor?: string;
  style?: StyleProp<ImageStyle>;
}

/** One of the module's own pictures, fitted into its box. */
export function Icon({ img, size = 20, tintColor, style }: IconProps) {
  if (img === undefined) return null;
  return (
    <Image
      aria-hidden
      source={img}
      resizeMode="contain"
      tintColor={tintColor}
      fadeDuration={0}
      style={[{ width: size, height: size }, style]}
    />
  );
}
