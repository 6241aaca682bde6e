import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
} from 'react-native';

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

interface ClickableIconProps extends IconProps {
  /** What a screen reader says. */
  label: string;
  onPress: () => void;
  testID?: string;
}

/** A picture that takes the room of 40 by 40, and presses up to 2 beyond it. */
export function ClickableIcon({ label, onPress, testID, ...icon }: ClickableIconProps) {
  return (
    <Pressable role="button" aria-label={label} testID={testID} onPress={() => onPress()} style={styles.area}>
      <Icon {...icon} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { minWidth: 44, minHeight: 44, margin: -2, alignItems: 'center', justifyContent: 'center' },
});
