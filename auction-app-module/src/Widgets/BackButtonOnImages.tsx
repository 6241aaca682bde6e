/*
 * Draws a back button as a translucent disc inside a larger pressable area. It is positioned
 * absolutely, so it takes no room in the layout and is placed against its parent's corner.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { IC_NEW_BACK } from '../Assets/Images';
import { MetricsSizes } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { Icon } from './Icon';
import { mirrored } from './styles';

/** Lies over the top corner of a picture. */
export function BackButtonOnImages({ onPress }: { onPress: () => void }) {
  return (
    <Pressable
      role="button"
      aria-label={translate('Controls.back')}
      testID="auction-back"
      style={styles.area}
      onPress={onPress}
    >
      <View style={styles.disc}>
        <Icon img={IC_NEW_BACK} size={18} style={mirrored} />
      </View>
    </Pressable>
  );
}

/**
 * `start` and `paddingStart` follow the layout direction, so the button changes sides in
 * right-to-left layouts. The area of 60 by 70 takes presses beyond the disc of 36.
 */
const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: 0,
    start: 0,
    width: 60,
    height: 70,
    paddingTop: MetricsSizes.large,
    paddingStart: MetricsSizes.xxregular,
  },
  disc: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.60)',
  },
});
