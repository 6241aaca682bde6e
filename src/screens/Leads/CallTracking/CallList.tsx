import { useEffect, useEffectEvent } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VStack } from '#/components/kit';
import { PagedList } from '#/components/PagedList';
import { Section } from '#/components/Section';
import { IMAGES } from '#/core/images';
import { useAppDispatch } from '#/core/state/hooks';
import { cardPadding, useListColumn, useListReach } from '#/core/styles/useListColumn';
import { translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';
import { maySeeNumbers } from '#/features/callTracking/access';
import { callPages } from '#/features/callTracking/callTrackingApi';
import {
  fetchCallTrackingsData,
  fetchMoreCallTrackingsData,
  leftCallTracking,
  renewCallTrackingsData,
  useCalltrackingPaging,
  useCalltrackingSelector,
} from '#/features/callTracking/calltrackingState';
import { usePlayback } from '#/features/callTracking/playback/usePlayback';
import { useAllPermissions } from '#/features/session';
import { CallRow, ColumnTitles } from './CallRow';
import { EmptyCallTrackingScreen } from './EmptyCallTrackingScreen';

export function CallList() {
  const dispatch = useAppDispatch();
  const isLarge = useIsLargeLayout();
  const column = useListColumn();
  const reach = useListReach();
  const { bottom } = useSafeAreaInsets();
  const showsNumbers = maySeeNumbers(useAllPermissions());
  const calls = useCalltrackingSelector();
  const paging = useCalltrackingPaging();
  const playback = usePlayback();

  const loadUnlessKept = useEffectEvent(() => {
    if (!calls.length) void dispatch(fetchCallTrackingsData());
  });
  useEffect(() => {
    loadUnlessKept();
    return () => void dispatch(leftCallTracking());
  }, [dispatch]);

  const isOnCard = isLarge && calls.length > 0;
  const list = (
    <PagedList
      rows={calls}
      paging={paging}
      keyOf={callPages.keyOf}
      renderItem={({ item, index }) => (
        <CallRow call={item} index={index} showsNumber={showsNumbers} isLarge={isLarge} playback={playback} />
      )}
      onRefresh={() => dispatch(fetchCallTrackingsData())}
      onLoadMore={() => dispatch(fetchMoreCallTrackingsData())}
      onRenew={readSight => dispatch(renewCallTrackingsData(readSight))}
      onEndReachedThreshold={2}
      contentContainerStyle={[column, { flexGrow: 1, paddingBottom: bottom }, isOnCard && cardPadding]}
      ListEmptyComponentStyle={{ flex: 1 }}
      empty={<NoRecordCallTrackingsScreen />}
    />
  );
  return isOnCard ? (
    <Section flex={1} style={column} mb="$3">
      <ColumnTitles />
      <VStack style={reach}>{list}</VStack>
    </Section>
  ) : (
    <VStack flex={1}>{list}</VStack>
  );
}

function NoRecordCallTrackingsScreen() {
  return (
    <EmptyCallTrackingScreen
      imgSrc={IMAGES.EMPTY_CALLTRACKING_DATA}
      title={translate('call_tracking_empty_state.empty_title')}
      desc={translate('call_tracking_empty_state.empty_desc')}
    />
  );
}
