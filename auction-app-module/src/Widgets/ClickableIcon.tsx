import { Pressable, StyleSheet } from 'react-native';
import { Icon, type IconProps } from './Icon';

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
