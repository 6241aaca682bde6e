import { isDrawnByBrowser } from '@sellvane/platform/device';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedRef,
  useAnimatedScrollHandler,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { PICTURE_HEIGHT } from '../../Helpers/pictures';
import type { InspectionReport } from '../../Records/InspectionReport';
import type { Car } from '../../Records/Inventory';
import { MetricsSizes } from '../../Theme/sizes';
import { useColumn } from '../../Widgets/column';
import { AnimatedHeaderOfferDetail } from './AnimatedHeaderOfferDetail';
import { Report } from './Report/Report';
import { getActiveSection, getOffsetOf, HEADER_THRESHOLD_DISTANCE, type Section } from './sections';
import { SlidingBar } from './SlidingBar';
import { useSectionPositions } from './useSectionPositions';

interface DetailPageProps {
  /** The pictures. */
  top: ReactNode;
  /** What stands between them and the report. */
  children: ReactNode;
  reportData: InspectionReport | undefined;
  car: Car | undefined;
  onBack: () => void;
  /** With it and the report, header and footer slide in as the page scrolls. */
  footer: ReactNode;
}

const FOOTER_HEIGHT = 150;
const FOOTER_ARRIVES_AT = 900;

/** The scrolling page. All that follows the scroll offset runs beside the drawing: scrolling redraws nothing but the tabs. */
export function DetailPage({ top, children, reportData, car, onBack, footer }: DetailPageProps) {
  const page = useAnimatedRef<Animated.ScrollView>();
  const { reach, column } = useColumn();
  const { heights, column: blocks, holdBlock, measure } = useSectionPositions();
  const offset = useSharedValue(0);
  // Not from the scroll events: a report that arrives late makes the page longer without one.
  const pageHeight = useSharedValue(Infinity);
  const frameHeight = useSharedValue(0);
  const lastOffset = useDerivedValue(() => Math.max(1, pageHeight.get() - frameHeight.get()));

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));

  // A short page ends before a bar has slid in, or its last block is at the top. Its end then counts as far enough.
  const headerShare = useDerivedValue(
    () => offset.get() / Math.min(HEADER_THRESHOLD_DISTANCE, lastOffset.get()),
  );
  const footerShare = useDerivedValue(() => offset.get() / Math.min(FOOTER_ARRIVES_AT, lastOffset.get()));
  const sectionInView = useDerivedValue(() => {
    if (offset.get() <= 0) return undefined;
    return getActiveSection(offset.get() > lastOffset.get() - 1 ? Infinity : offset.get(), heights.get());
  });

  const scrollTo = (section: Section) =>
    page.current?.scrollTo({ y: getOffsetOf(heights.get()[section]), animated: true });

  return (
    <View style={[styles.frame, reach]}>
      <Animated.ScrollView
        ref={page}
        testID="auction-page"
        style={clearOfBars}
        contentContainerStyle={column}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={onScroll}
        onLayout={({ nativeEvent }) => frameHeight.set(nativeEvent.layout.height)}
        onContentSizeChange={(_width, height) => pageHeight.set(height)}
      >
        <View style={styles.top}>{top}</View>
        <View ref={blocks} style={styles.column} onLayout={measure}>
          {children}
          {reportData && <Report reportData={reportData} holdBlock={holdBlock} />}
        </View>
      </Animated.ScrollView>
      {reportData && footer ? (
        <>
          <SlidingBar edge="top" distance={HEADER_THRESHOLD_DISTANCE} share={headerShare}>
            <AnimatedHeaderOfferDetail
              car={car}
              reportData={reportData}
              sectionInView={sectionInView}
              onTab={scrollTo}
              onBack={onBack}
            />
          </SlidingBar>
          <SlidingBar edge="bottom" distance={FOOTER_HEIGHT} share={footerShare}>
            {footer}
          </SlidingBar>
        </>
      ) : null}
    </View>
  );
}

/** Browsers bring what gets the focus into sight; it must not stop behind one of the bars. */
const clearOfBars = isDrawnByBrowser
  ? ({ scrollPaddingTop: FOOTER_HEIGHT, scrollPaddingBottom: FOOTER_HEIGHT } as ViewStyle)
  : undefined;

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  top: { height: PICTURE_HEIGHT },
  column: { paddingHorizontal: MetricsSizes.large, paddingBottom: FOOTER_HEIGHT },
});
