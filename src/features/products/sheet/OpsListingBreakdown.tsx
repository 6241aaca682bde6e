/*
 * Draws a framed header with a list of listings and their costs under it. Under the price the
 * header opens and closes the list, which starts closed; beside the price it is disabled and the
 * list stays open. The list scrolls inside a box of a fixed height, worked out from the number of
 * rows and ROW_HEIGHT.
 */
import { FlashList } from '@sellvane/platform/lists/FlashList';
import { FullWidthCell } from '@sellvane/platform/lists/FullWidthCell';
import { isRTL } from '@sellvane/platform/mirror';
import { useState } from 'react';
import { Icon } from '#/components/Icon';
import { Box, HStack, Text, VStack } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { translate } from '#/core/texts';
import { ListingItem } from '#/features/listings/cards';
import { CreditAmount } from '../CreditsDisplayView';
import type { OpsBreakdownEntry } from '../onePackage/quoteApi';

/** Arabic lines are higher. */
const ROW_HEIGHT = isRTL ? 95 : 81;
/** Rows in sight: under the price, and beside it. The buttons stay in sight as well. */
const ROWS = { below: 2, beside: 4.5 };

interface OpsListingBreakdownProps {
  /**
   * The id of each entry's listing is its key in the list, so no listing may occur twice.
   */
  listingBreakdown: OpsBreakdownEntry[];
  /** It stands open beside the price. */
  isHideAccordion?: boolean;
}

/** What each of several listings costs. */
export function OpsListingBreakdown({ listingBreakdown, isHideAccordion = false }: OpsListingBreakdownProps) {
  // The prop counts only at mount. OpsCreditInfoView draws the two placements as separate
  // elements, so a change of layout mounts a new one with the right start.
  const [isOpen, setOpen] = useState(isHideAccordion);
  // The box needs a definite height, because a virtualised list cannot size itself from its rows.
  // With rows of 81, five listings get 2 * 81 = 162 under the price and 4.5 * 81 = 364.5 beside
  // it, with the fifth row half in sight. Three listings beside it get just 243.
  const rows = Math.min(listingBreakdown.length, isHideAccordion ? ROWS.beside : ROWS.below);
  return (
    <VStack
      flex={isHideAccordion ? 1 : undefined}
      borderWidth="$1"
      borderColor="$grey100"
      borderRadius="$md"
      overflow="hidden"
    >
      <PressableWithEffect
        bg="$grey50"
        isDisabled={isHideAccordion}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
      >
        <HStack alignItems="center" px="$3" minH="$11">
          <Text flex={1} fontFamily="$medium" color="$grey1000">
            {translate('see_listing_breakdown')}
          </Text>
          {isHideAccordion ? null : (
            <Icon name={isOpen ? 'keyboard-arrow-up' : 'keyboard-arrow-down'} size="lg" color="$grey800" />
          )}
        </HStack>
      </PressableWithEffect>
      {isOpen ? (
        <Box h={rows * ROW_HEIGHT}>
          <FlashList
            nestedScrollEnabled
            CellRendererComponent={FullWidthCell}
            data={listingBreakdown}
            keyExtractor={({ listingData }) => listingData.id}
            renderItem={({ item }) => <BreakDownListing {...item} />}
          />
        </Box>
      ) : null}
    </VStack>
  );
}

/**
 * The least height is the same ROW_HEIGHT that the box is reckoned with. A change to one without
 * the other would cut rows at the wrong place.
 */
function BreakDownListing({ listingData, breakUpcost }: OpsBreakdownEntry) {
  return (
    <HStack alignItems="center" gap="$2" minH={ROW_HEIGHT} pe="$3" borderTopWidth="$1" borderColor="$grey100">
      <Box flex={1}>
        <ListingItem listing={listingData} noBorder isOpsPage />
      </Box>
      <CreditAmount credits={breakUpcost} />
    </HStack>
  );
}
