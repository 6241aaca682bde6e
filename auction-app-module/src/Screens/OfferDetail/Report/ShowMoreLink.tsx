import { type ReactElement, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IC_NEW_BACK } from '../../../Assets/Images';
import { Colors } from '../../../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../../../Theme/sizes';
import { translate } from '../../../Translations/translate';
import { CustomFontTextView } from '../../../Widgets/CustomFontTextView';
import { Icon } from '../../../Widgets/Icon';

export function ShowMoreLink({
  showMore,
  setShowMore,
}: {
  showMore: boolean;
  setShowMore: (showMore: boolean) => void;
}) {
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
        {translate(showMore ? 'Common.viewLess' : 'Common.viewMore')}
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

export const reportFrame = { borderWidth: 1.5, borderRadius: 10, borderColor: Colors.lightishGrey };

const LIMIT = 6;

/** The first six of its children, and a link to the others. */
export function FirstSix({ style, children }: { style: StyleProp<ViewStyle>; children: ReactElement[] }) {
  const [showMore, setShowMore] = useState(false);
  return (
    <>
      <View style={style}>{showMore ? children : children.slice(0, LIMIT)}</View>
      {children.length > LIMIT && <ShowMoreLink showMore={showMore} setShowMore={setShowMore} />}
    </>
  );
}
