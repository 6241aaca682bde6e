import { directed } from '@sellvane/platform/mirror/directed';
import { Checkbox } from '#/components/Checkbox';
import { Box, Button, ButtonText, HStack, Pressable, Text } from '#/components/kit';
import { translate } from '#/core/texts';
import type { SelectionControls } from './SelectAllBar';

interface VASActionHeaderProps extends SelectionControls {
  /** How many are loaded, and how many of them selected. */
  listings: number;
  selectedListings: number;
}

export function VASActionHeader({ listings, selectedListings, onCancel, onSelectAll }: VASActionHeaderProps) {
  const areAllSelected = selectedListings === listings;
  return (
    <HStack alignItems="center" mb="$1" px="$4" py="$2" borderBottomWidth="$1" borderColor="$grey50">
      <Pressable
        testID={`ad-bottomsheet-selectall-container-${selectedListings}`}
        role="checkbox"
        aria-checked={areAllSelected}
        flex={1}
        onPress={() => onSelectAll(!areAllSelected)}
      >
        <HStack alignItems="center" gap="$3" minH="$11">
          {/* The press belongs to the whole area. */}
          <Box w="$8" alignItems="center">
            <Checkbox isChecked={areAllSelected} pointerEvents="none" aria-hidden {...{ inert: true }} />
          </Box>
          <Box flex={1}>
            <Text
              testID="ad-bottomsheet-selectall-btn"
              fontFamily="$heading"
              variant="paragraph"
              color="$grey1000"
            >
              {translate('select_all')}
            </Text>
            <Text testID={`ad-bottomsheet-${selectedListings}-btn`} variant="note" color="$grey500">
              {directed(
                `${selectedListings} ${translate('listings_selected')}`,
                `${translate('listings_selected')}: ${selectedListings}`,
              )}
            </Text>
          </Box>
        </HStack>
      </Pressable>
      <Button variant="link" testID="ad-bottomsheet-cancel-btn" onPress={onCancel}>
        <ButtonText>{translate('cancel')}</ButtonText>
      </Button>
    </HStack>
  );
}
