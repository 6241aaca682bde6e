import { Spoken } from '@sellvane/platform/Spoken';
import { use } from 'react';
import { Button, ButtonText, OverlayContext, Text, VStack } from '#/components/kit';
import { translate } from '#/core/texts';

export function SpinPhotographySuccess() {
  const { close } = use(OverlayContext);
  return (
    <VStack gap="$6">
      <Spoken text={translate('account_screen.spin_photography.request_submitted_desc')}>
        <Text variant="large" color="$grey800">
          {translate('account_screen.spin_photography.request_submitted_desc')}
        </Text>
      </Spoken>
      <Button testID="ops-detail-sheet-apply-btn" size="xl" onPress={close}>
        <ButtonText fontFamily="$heading" variant="large">
          {translate('done')}
        </ButtonText>
      </Button>
    </VStack>
  );
}
