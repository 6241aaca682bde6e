import { useFocusEffect } from '@react-navigation/native';
import { isDrawnByBrowser } from '@sellvane/platform/device';
import { useFingerGuard } from '@sellvane/platform/overlay/fingerGuard';
import { ShieldedPlace } from '@sellvane/platform/overlay/ShieldedPlace';
import { BackHandler, StyleSheet } from 'react-native';
import { ScrollView, VStack } from '#/components/kit';
import { EVENTS } from '#/core/analytics';
import { useAppDispatch } from '#/core/state/hooks';
import { BigShadowStyle } from '#/core/styles/shadows';
import { useListColumn } from '#/core/styles/useListColumn';
import { useIsLowWindow } from '#/core/windowSize';
import { deselectOrSelectAll, type Listing, useListingSetActive } from '#/features/listings';
import { trackListingsPage } from '../trackListingsPage';
import { SelectAllBar } from './SelectAllBar';
import { VASActionHeader } from './VASActionHeader';
import { VASActionItems } from './VASActionItems';

interface VASActionSheetProps {
  /** All that are loaded. */
  listings: Listing[];
  /** Ends select mode. */
  onCancel: () => void;
}

const belowList = {
  pb: '$2',
  borderTopLeftRadius: 16,
  borderTopRightRadius: 16,
  ...BigShadowStyle,
} as const;
const besideList = { h: '$full', borderStartWidth: 1, borderColor: '$grey100' } as const;

/** Select mode's bar, and the products for what is selected. */
export function VASActionSheet({ listings, onCancel }: VASActionSheetProps) {
  const dispatch = useAppDispatch();
  const isLow = useIsLowWindow();
  const column = useListColumn();
  const isSelecting = useListingSetActive();
  useFingerGuard(isSelecting);

  // The phone's back button would leave the listings.
  useFocusEffect(() => {
    if (!isSelecting || isDrawnByBrowser) return;
    const press = BackHandler.addEventListener('hardwareBackPress', () => {
      onCancel();
      return true;
    });
    return () => press.remove();
  });

  const selectAll = (isSelected: boolean) => {
    trackListingsPage('EVENT_NAME_SELECT_MODE_OPTION', {
      name: EVENTS.EVENT_ATTRIBUTE_SELECT_OPTION,
      value: 'Select All',
    });
    dispatch(deselectOrSelectAll(isSelected ? 'select' : 'deselect'));
  };

  const selection = listings.filter(({ isSelected }) => isSelected);
  const hasPanel = isSelecting && selection.length > 0;
  return (
    <>
      {/* Whoever ticks several cars may be about to tap one that the bar or the panel covers. */}
      <ShieldedPlace style={styles.bar}>
        {isSelecting && !hasPanel ? <SelectAllBar onCancel={onCancel} onSelectAll={selectAll} /> : null}
      </ShieldedPlace>
      <ShieldedPlace style={[styles.overList, isLow ? styles.atEnd : column]}>
        {hasPanel ? (
          <VStack testID="select-mode-panel" flexShrink={1} bg="$white" {...(isLow ? besideList : belowList)}>
            <ScrollView flexGrow={0} bounces={false}>
              <VASActionHeader
                listings={listings.length}
                selectedListings={selection.length}
                onCancel={onCancel}
                onSelectAll={selectAll}
              />
              <VASActionItems selection={selection} afterApplyCb={onCancel} />
            </ScrollView>
          </VStack>
        ) : null}
      </ShieldedPlace>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', bottom: 16, alignSelf: 'center' },
  // The rows would move if they had to make room.
  overList: { position: 'absolute', bottom: 0, maxHeight: '100%' },
  atEnd: { top: 0, end: 0, width: '40%' },
});
