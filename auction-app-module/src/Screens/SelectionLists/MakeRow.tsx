/*
 * Draws one line of a list of makes as a checkbox whose whole width can be pressed. It keeps no
 * state: a press only calls onPress, and the tick moves once the parent renders again with another
 * isTicked.
 */
import { Pressable, StyleSheet } from 'react-native';
import { IC_TICK } from '../../Assets/Images';
import { Colors } from '../../Theme/Colors';
import { FontFamily, MetricsSizes } from '../../Theme/sizes';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { Icon } from '../../Widgets/Icon';

interface MakeRowProps {
  /**
   * Without a name the row still stands at its least height, with an empty text that pushes the
   * tick to the far end.
   */
  name?: string;
  isTicked: boolean;
  isStrong?: boolean;
  onPress: () => void;
}

export function MakeRow({ name, isTicked, isStrong, onPress }: MakeRowProps) {
  return (
    <Pressable role="checkbox" aria-checked={isTicked} style={styles.row} onPress={onPress}>
      <CustomFontTextView style={[styles.name, isStrong && styles.strong]}>{name}</CustomFontTextView>
      {isTicked && <Icon img={IC_TICK} size={10} tintColor={Colors.primary} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', paddingHorizontal: MetricsSizes.large },
  name: { flex: 1 },
  strong: { fontFamily: FontFamily.semiBold },
});
