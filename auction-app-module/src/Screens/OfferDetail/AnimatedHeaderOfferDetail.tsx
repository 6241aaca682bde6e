/*
 * Draws the bar with a back arrow and the car's name above a sideways strip of tabs, one for each
 * block that the report can fill. The section in view arrives as a derived value; a reaction
 * copies it into React state, the state colours the tab, and an effect then scrolls the strip so
 * that this tab can be seen. A tap goes the other way: it asks the page to scroll through `onTab`,
 * and the highlight follows once the page's offset reports the new section.
 */
import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { isRTL } from '@sellvane/platform/mirror';
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type DerivedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { IC_CAR_DETAIL, IC_CHASSIS, IC_COMMENT, IC_EXTERIOR_ICON } from '../../Assets/Images';
import { getNameOfCar } from '../../Helpers/carNames';
import { getCarFeatures, getCarInformation } from '../../Helpers/report';
import type { InspectionReport } from '../../Records/InspectionReport';
import type { Car } from '../../Records/Inventory';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { BackArrow } from '../../Widgets/CustomHeader';
import { Icon } from '../../Widgets/Icon';
import { type Section, SECTIONS } from './sections';

interface HeaderProps {
  car: Car | undefined;
  reportData: InspectionReport;
  /**
   * Undefined while the page rests at its top. The reaction below skips that value, so the tab
   * that was active last stays marked.
   */
  sectionInView: DerivedValue<Section | undefined>;
  onTab: (section: Section) => void;
  onBack: () => void;
}

/** `isLate`: the strip shows its end for this tab, else its start. */
const TABS = {
  carInfo: { title: 'OfferDetail.carDetail', icon: IC_CAR_DETAIL, isLate: false },
  carFeatures: { title: 'OfferDetail.carFeatures', icon: IC_CHASSIS, isLate: false },
  exteriorCondition: { title: 'OfferDetail.exteriorCondition', icon: IC_EXTERIOR_ICON, isLate: true },
  comments: { title: 'OfferDetail.carComments', icon: IC_COMMENT, isLate: true },
} as const;

/** Places count from the left in both languages. */
const reveal = (strip: ScrollView | null, section: Section) =>
  strip?.scrollTo({ x: TABS[section].isLate === isRTL ? 0 : 1000, animated: true });

/** The car's name over the tabs that lead to the blocks of the report. */
export function AnimatedHeaderOfferDetail({ car, reportData, sectionInView, onTab, onBack }: HeaderProps) {
  const strip = useRef<ScrollView>(null);
  const [activeTab, setActiveTab] = useState<Section>();
  // Watches the derived value outside React, so the scroll offset itself never renders this
  // header; a render comes only when the section changes.
  useAnimatedReaction(
    () => sectionInView.get(),
    (now, before) => {
      // The reaction runs on the UI thread, while a state setter belongs to the React Native
      // thread, hence the scheduling. Comparing with `before` drops repeats of the same section.
      if (now && now !== before) scheduleOnRN(setActiveTab, now);
    },
  );
  // Runs after the render that marks the tab. On mount no tab is active yet, so the strip stays
  // where it is.
  useEffect(() => {
    if (activeTab) reveal(strip.current, activeTab);
  }, [activeTab]);

  // A tab without a block would lead nowhere, so empty lists and a missing outline address remove
  // theirs. The comments tab has no such condition.
  const isShown = {
    carInfo: getCarInformation(reportData.sections).length > 0,
    carFeatures: getCarFeatures(reportData.sections).length > 0,
    exteriorCondition: Boolean(reportData.skeleton_image_url),
    comments: true,
  };

  return (
    <View testID="auction-header" style={styles.header}>
      <View style={styles.nameRow}>
        <BackArrow testID="auction-header-back" onPress={onBack} />
        <CustomFontTextView numberOfLines={1} style={styles.name}>
          {getNameOfCar(car)}
        </CustomFontTextView>
      </View>
      <ScrollView
        ref={strip}
        horizontal
        nestedScrollEnabled
        role="tablist"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {SECTIONS.filter(section => isShown[section]).map(section => {
          const isActive = section === activeTab;
          return (
            <Pressable
              key={section}
              role="tab"
              aria-selected={isActive}
              testID={`section-tab-${section}`}
              style={[styles.tab, isActive && styles.activeTab]}
              onPress={() => {
                // The tap does not set `activeTab` itself, as the page is still on its way; the
                // tabs it passes may light up in between.
                onTab(section);
                // Needed besides the effect: tapping the tab that is already active changes no
                // state, so the effect would not bring a strip moved by hand back to it.
                reveal(strip.current, section);
              }}
            >
              <Icon
                img={TABS[section].icon}
                size={18}
                tintColor={isActive ? Colors.primary : Colors.lightBlack}
              />
              <CustomFontTextView style={[styles.title, isActive && styles.activeTitle]}>
                {translate(TABS[section].title)}
              </CustomFontTextView>
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * Each tab carries its 2-unit bottom border from the start, in a transparent colour. Becoming
 * active only recolours it, so the icon and title do not shift.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: Colors.white, boxShadow: '0 2px 4px rgba(0, 0, 0, 0.25)' },
  nameRow: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: MetricsSizes.tiny,
    paddingStart: MetricsSizes.small,
    paddingEnd: MetricsSizes.large,
    borderBottomWidth: 1,
    borderColor: Colors.headerDivider,
  },
  name: { flexShrink: 1, fontFamily: FontFamily.semiBold },
  strip: { gap: MetricsSizes.extraLarge, paddingHorizontal: MetricsSizes.large },
  tab: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    gap: MetricsSizes.small,
    borderBottomWidth: 2,
    borderColor: Colors.transparent,
  },
  activeTab: { borderColor: Colors.primary },
  title: { fontSize: FontSize.small, color: Colors.lightBlack },
  activeTitle: { fontFamily: FontFamily.semiBold, color: Colors.primary },
});
