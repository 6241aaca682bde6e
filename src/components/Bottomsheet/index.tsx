import { SlidingSheet, type SlidingSheetProps } from '@sellvane/platform/overlay/SlidingSheet';
import { useFieldInSight } from '@sellvane/platform/useFieldInSight';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, type BoxProps, ScrollView, tokens } from '#/components/kit';
import { Header, type HeaderProps } from './Header';

export interface BottomsheetProps
  extends HeaderProps, Pick<SlidingSheetProps, 'open' | 'onClose' | 'isDismissible' | 'children'> {
  /** Shown unless it is false. */
  showHeader?: boolean;
  /** The content scrolls inside the sheet. */
  isScrollView?: boolean;
  /** Top padding of the content, as a step of the kit's space. */
  containerPt?: 0 | 2 | 3;
  contentProps?: BoxProps;
  minH?: `${number}%`;
  /** Distance from the lower edge, for owners that follow the keyboard themselves. */
  bottom?: number;
}

/** The dealer side's sheet. */
export function Bottomsheet({
  open,
  onClose,
  isDismissible,
  showHeader = true,
  isScrollView,
  containerPt = 3,
  contentProps,
  minH,
  bottom,
  children,
  ...header
}: BottomsheetProps) {
  const insets = useSafeAreaInsets();
  const fieldInSight = useFieldInSight();
  const content = (
    <Box
      flexShrink={1}
      px="$4"
      pt={`$${containerPt}`}
      pb={Math.max(insets.bottom, tokens.space[4])}
      {...contentProps}
    >
      {children}
    </Box>
  );

  return (
    <SlidingSheet
      open={open}
      label={header.title}
      onClose={onClose}
      isDismissible={isDismissible}
      avoidsKeyboard={bottom === undefined}
      backdropColor={tokens.colors.singletonsCustomActionSheetOverlay}
      style={[styles.sheet, { minHeight: minH, marginBottom: bottom }]}
      handleStyle={showHeader ? undefined : styles.handleOnly}
      handle={
        <>
          <View style={styles.handle} />
          {showHeader ? <Header {...header} /> : null}
        </>
      }
    >
      {isScrollView ? (
        <ScrollView {...fieldInSight} flexGrow={0} flexShrink={1}>
          {content}
        </ScrollView>
      ) : (
        content
      )}
    </SlidingSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: tokens.colors.singletons50, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  handle: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginVertical: 8,
    borderRadius: 2,
    backgroundColor: tokens.colors.grey200,
  },
  // Without a header the handle lies over the upper edge of the content.
  handleOnly: { position: 'absolute', top: 0, left: 0, right: 0, height: 32, zIndex: 1 },
});
