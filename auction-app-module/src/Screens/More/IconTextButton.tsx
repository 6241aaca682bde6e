/*
 * Draws one pressable menu row: an icon, a title that takes the width left over, and an arrow at
 * the end. It keeps no state; the caller supplies the words, the picture and what a press does.
 */
import { type ImageSourcePropType, Pressable, StyleSheet } from 'react-native';
import { IC_RIGHT_ARROW } from '../../Assets/Images';
import { Colors } from '../../Theme/Colors';
import { FontSize, MetricsSizes } from '../../Theme/sizes';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { Icon, type IconProps } from '../../Widgets/Icon';
import { mirrored } from '../../Widgets/styles';

interface IconTextButtonProps {
  title: string;
  icon: ImageSourcePropType;
  /** In place of the usual size and tint. */
  iconStyle?: Omit<IconProps, 'img'>;
  onPress: () => void;
  testID: string;
}

/**
 * The default is replaced whole, not merged: a caller that passes only `{ size: 22 }` also gives
 * up the lightGray tint. The size doubles as the width of the icon column in the styles below, so
 * changing it moves the titles too.
 */
const USUAL_ICON = { size: 25, tintColor: Colors.lightGray };

/** One row of the menu. */
export function IconTextButton({
  title,
  icon,
  iconStyle = USUAL_ICON,
  onPress,
  testID,
}: IconTextButtonProps) {
  return (
    <Pressable
      role="button"
      testID={testID}
      onPress={() => onPress()}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Icon img={icon} {...iconStyle} style={styles.icon} />
      <CustomFontTextView style={styles.title}>{title}</CustomFontTextView>
      <Icon img={IC_RIGHT_ARROW} style={mirrored} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: MetricsSizes.regular,
    paddingHorizontal: MetricsSizes.large,
    borderBottomWidth: 1,
    borderColor: Colors.dividerColor,
  },
  pressed: { backgroundColor: Colors.backgroundColor },
  // A smaller picture takes as much room, so the titles line up.
  icon: { width: USUAL_ICON.size },
  title: { flex: 1, fontSize: FontSize.large },
});
