import { isDrawnByBrowser } from '@sellvane/platform/device';
import { withFirstTap } from '@sellvane/platform/lists/withFirstTap';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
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

const Scroller = withFirstTap(Animated.ScrollView);

const HEADER_HEIGHT = 90;
const FOOTER_HEIGHT = 150;
const FOOTER_ARRIVES_AT = 900;

/** How much of the page lies behind a bar that has come so far. */
function coveredBy(height: number, distance: number, share: number) {
  'worklet';
  return Math.max(0, height - distance * (1 - Math.min(1, share)));
}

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

  // Browsers bring what gets the focus into sight; it must not stop behind one of the bars.
  const clearOfBars = useAnimatedStyle(() =>
    isDrawnByBrowser
      ? ({
          scrollPaddingTop: coveredBy(HEADER_HEIGHT, HEADER_THRESHOLD_DISTANCE, headerShare.get()),
          scrollPaddingBottom: coveredBy(FOOTER_HEIGHT, FOOTER_HEIGHT, footerShare.get()),
        } as ViewStyle)
      : {},
  );

  const scrollTo = (section: Section) =>
    page.current?.scrollTo({ y: getOffsetOf(heights.get()[section]), animated: true });

  return (
    <View style={[styles.frame, reach]}>
      <Scroller
        ref={page}
        testID="auction-page"
        style={clearOfBars}
        contentContainerStyle={column}
        showsVerticalScrollIndicator={false}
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
      </Scroller>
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

const styles = StyleSheet.create({
  // A browser scrolls what is only "hidden" to a button of a bar that is half in, and no finger brings it back.
  frame: { flex: 1, overflow: isDrawnByBrowser ? 'clip' : 'hidden' } as ViewStyle,
  top: { height: PICTURE_HEIGHT },
  column: { paddingHorizontal: MetricsSizes.large, paddingBottom: FOOTER_HEIGHT },
});
