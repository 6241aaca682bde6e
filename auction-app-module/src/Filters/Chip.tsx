import { Pressable, type PressableProps, StyleSheet } from 'react-native';
import { IC_CROSS } from '../Assets/Images';
import { Colors } from '../Theme/Colors';
import { MetricsSizes } from '../Theme/sizes';
import { CustomFontTextView } from '../Widgets/CustomFontTextView';
import { Icon } from '../Widgets/Icon';

const LOOKS = {
  plain: { borderColor: Colors.lightGrey, backgroundColor: Colors.white, color: Colors.black },
  chosen: {
    borderColor: Colors.secondary,
    backgroundColor: Colors.reportRatingBackgroundColor,
    color: Colors.secondary,
  },
  fixed: {
    borderColor: Colors.preferenceBackgroundColor,
    backgroundColor: Colors.preferenceBackgroundColor,
    color: Colors.preferenceTextColor,
  },
};

interface ChipProps extends Omit<PressableProps, 'style' | 'children'> {
  label: string;
  look: keyof typeof LOOKS;
  hasCross?: boolean;
}

export function Chip({ label, look, hasCross, ...pressable }: ChipProps) {
  const { color, ...frame } = LOOKS[look];
  return (
    <Pressable hitSlop={4} {...pressable} style={[styles.chip, frame]}>
      <CustomFontTextView numberOfLines={1} style={[styles.label, { color }]}>
        {label}
      </CustomFontTextView>
      {hasCross ? <Icon img={IC_CROSS} size={9} tintColor={color} /> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: 34,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: MetricsSizes.medium,
    paddingHorizontal: MetricsSizes.xxregular,
    borderWidth: 1,
    borderRadius: 17,
  },
  label: { flexShrink: 1, fontSize: 13 },
});
