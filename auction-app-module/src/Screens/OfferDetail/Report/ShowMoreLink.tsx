import { Pressable, StyleSheet } from 'react-native';
import { IC_NEW_BACK } from '../../../Assets/Images';
import { Colors } from '../../../Theme/Colors';
import { FontFamily } from '../../../Theme/FontFamily';
import { FontSize } from '../../../Theme/FontSize';
import { MetricsSizes } from '../../../Theme/MetricsSizes';
import { useTexts } from '../../../Translations/useTexts';
import { CustomFontTextView } from '../../../Widgets/CustomFontTextView';
import { Icon } from '../../../Widgets/Icon';

export function ShowMoreLink({
  showMore,
  setShowMore,
}: {
  showMore: boolean;
  setShowMore: (showMore: boolean) => void;
}) {
  const t = useTexts();
  return (
    <Pressable
      role="button"
      aria-expanded={showMore}
      style={styles.link}
      onPress={() => setShowMore(!showMore)}
    >
      <Icon
        img={IC_NEW_BACK}
        size={10}
        tintColor={Colors.primary}
        style={showMore ? styles.up : styles.down}
      />
      <CustomFontTextView style={styles.text}>
        {t(showMore ? 'Common.viewLess' : 'Common.viewMore')}
      </CustomFontTextView>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: MetricsSizes.medium,
  },
  up: { transform: [{ rotate: '90deg' }] },
  down: { transform: [{ rotate: '270deg' }] },
  text: { fontFamily: FontFamily.semiBold, fontSize: FontSize.small, color: Colors.primary },
});
