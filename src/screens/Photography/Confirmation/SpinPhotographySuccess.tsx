import { use } from 'react';
import { Button, ButtonText, OverlayContext, Text, VStack } from '#/components/kit';
import { useFormatMessage } from '#/core/texts';

export function SpinPhotographySuccess() {
  const formatMessage = useFormatMessage();
  const { close } = use(OverlayContext);
  return (
    <VStack gap="$6">
      <Text role="alert" variant="large" color="$grey800">
        {formatMessage('account_screen.spin_photography.request_submitted_desc')}
      </Text>
      <Button testID="ops-detail-sheet-apply-btn" size="xl" onPress={close}>
        <ButtonText fontFamily="$heading" variant="large">
          {formatMessage('done')}
        </ButtonText>
      </Button>
    </VStack>
  );
}
