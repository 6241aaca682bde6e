import { Pressable, StyleSheet } from 'react-native';
import { Icon, type IconProps } from './Icon';

interface ClickableIconProps extends IconProps {
  /** What a screen reader says. */
  label: string;
  onPress: () => void;
  testID?: string;
}

/** A picture in a touch area of 40 by 40. */
export function ClickableIcon({ label, onPress, testID, ...icon }: ClickableIconProps) {
  return (
    <Pressable role="button" aria-label={label} testID={testID} onPress={() => onPress()} style={styles.area}>
      <Icon {...icon} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { minWidth: 40, minHeight: 40, alignItems: 'center', justifyContent: 'center' },
});
