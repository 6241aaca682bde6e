/*
 * Draws a warning strip of fixed height with an info icon and the localized text for a deleted
 * listing. It takes no props and keeps no state.
 */
import { Icon } from '#/components/Icon';
import { Alert, AlertText } from '#/components/kit';
import { useFormatMessage } from '#/core/texts';

export function DeletedAlert() {
  const formatMessage = useFormatMessage();
  return (
    <Alert action="warning" bg="$orange100" borderRadius="$none" h="$10" px="$4" py="$0" gap="$2">
      <Icon name="info-outline" color="$orange600" />
      <AlertText flex={1} fontSize={12} color="$coolGray800">
        {formatMessage('listing_deleted')}
      </AlertText>
    </Alert>
  );
}
