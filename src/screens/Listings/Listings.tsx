import { useEffect } from 'react';
import { Box, VStack } from '#/components/kit';
import { LoadFailure } from '#/components/LoadFailure';
import { Loader } from '#/components/Loader';
import { EVENTS } from '#/core/analytics';
import { ExceptionContexts } from '#/core/reporting';
import { useAppDispatch } from '#/core/state/hooks';
import {
  deselectOrSelectAll,
  resetListingsState,
  useAllListingsSelector,
  useFailedPartSelector,
  useListingsLoadingSelector,
} from '#/features/listings';
import { VASActionSheet } from '#/features/listings/pending';
import { ListingRows } from './ListingRows';
import { useFirstPage } from './useFirstPage';
import { useRefreshList } from './useRefreshList';
import { useReportFailures } from './useReportFailures';
import { useSelectMode } from './useSelectMode';
import { trackListingsPage } from './trackListingsPage';

/** The list, with the actions for what is selected below it. */
export function Listings() {
  const dispatch = useAppDispatch();
  const isLoading = useListingsLoadingSelector();
  const isEmpty = useAllListingsSelector().length === 0;
  const failedPart = useFailedPartSelector();
  const loadFirstPage = useFirstPage();
  const refresh = useRefreshList();
  useReportFailures();

  useEffect(() => () => void dispatch(resetListingsState()), [dispatch]);

  if (isLoading) {
    return (
      <Box flex={1}>
        <Loader />
      </Box>
    );
  }
  return (
    <VStack flex={1}>
      {failedPart === 'list' ? <LoadFailure mt={isEmpty ? '$16' : '$0'} onRetry={loadFirstPage} /> : null}
      <ListingRows onRefresh={refresh} />
      <SelectModeSheet />
    </VStack>
  );
}

function SelectModeSheet() {
  const dispatch = useAppDispatch();
  const listings = useAllListingsSelector();
  const setSelectMode = useSelectMode();

  const cancel = () => {
    setSelectMode(false);
    dispatch(deselectOrSelectAll('deselect'));
    trackListingsPage(
      EVENTS.EVENT_NAME_SELECT_MODE_OPTION,
      ExceptionContexts.EVENT_NAME_SELECT_MODE_OPTION_ERROR,
      {
        page_section: EVENTS.PAGE_SECTION_SELECT_MODE,
        name: EVENTS.EVENT_ATTRIBUTE_SELECT_OPTION,
        value: EVENTS.EVENT_ATTRIBUTE_CANCEL,
      },
    );
  };
  return <VASActionSheet listings={listings} onCancel={cancel} />;
}
