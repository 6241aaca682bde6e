import { Box } from '#/components/kit';
import { EVENTS } from '#/core/analytics';
import { useAppDispatch } from '#/core/state/hooks';
import { setSelectActive, useAllListingsSelector } from '#/features/listings';
import { ListingRows } from './ListingRows';
import { VASActionSheet } from './selectMode/VASActionSheet';
import { trackListingsPage } from './trackListingsPage';
import { useFirstPage } from './useFirstPage';

/** The list, with the actions for what is selected below it. */
export function Listings() {
  const dispatch = useAppDispatch();
  const listings = useAllListingsSelector();
  useFirstPage();

  const cancel = () => {
    dispatch(setSelectActive(false));
    trackListingsPage('EVENT_NAME_SELECT_MODE_OPTION', {
      page_section: EVENTS.PAGE_SECTION_SELECT_MODE,
      name: EVENTS.EVENT_ATTRIBUTE_SELECT_OPTION,
      value: EVENTS.EVENT_ATTRIBUTE_CANCEL,
    });
  };
  return (
    <Box flex={1}>
      <ListingRows />
      <VASActionSheet listings={listings} onCancel={cancel} />
    </Box>
  );
}
