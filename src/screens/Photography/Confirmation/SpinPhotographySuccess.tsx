import { inReadingOrder } from '@sellvane/platform/mirror/directed';
import { Spoken } from '@sellvane/platform/Spoken';
import { use } from 'react';
import { Button, ButtonText, OverlayContext, Text, VStack } from '#/components/kit';
import { dateLongFormat, getPreferredTimeText } from '#/core/format';
import { translate } from '#/core/texts';
import type { PhotographyBookingDetails } from '#/core/utilities';

interface SpinPhotographySuccessProps {
  /** An earlier try has been booked, for this time, and not the last one. */
  earlierSlot?: PhotographyBookingDetails['preferredDateTime'];
}

export function SpinPhotographySuccess({ earlierSlot }: SpinPhotographySuccessProps) {
  const { close } = use(OverlayContext);
  const thanks = translate('account_screen.spin_photography.request_submitted_desc');
  return (
    <VStack gap="$6">
      <Spoken text={thanks}>
        <Text variant="large" color="$grey800">
          {thanks}
        </Text>
      </Spoken>
      {earlierSlot ? (
        <Text color="$grey800">
          {inReadingOrder(
            `${dateLongFormat(earlierSlot.date ?? '')}, ${getPreferredTimeText(earlierSlot.time ?? {})}\n${translate('first_try_holds')}`,
          )}
        </Text>
      ) : null}
      <Button testID="ops-detail-sheet-apply-btn" size="xl" onPress={close}>
        <ButtonText fontFamily="$heading" variant="large">
          {translate('done')}
        </ButtonText>
      </Button>
    </VStack>
  );
}
