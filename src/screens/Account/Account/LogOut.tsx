import { directed } from '@sellvane/platform/mirror/directed';
import { useState } from 'react';
import { Bottomsheet } from '#/components/Bottomsheet';
import { Icon } from '#/components/Icon';
import { Button, ButtonText, HStack, Text } from '#/components/kit';
import { useLogout } from '#/core/session';
import { useFormatMessage } from '#/core/texts';

export function LogOut() {
  const formatMessage = useFormatMessage();
  const logout = useLogout();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  return (
    <>
      <Button testID="logout-btn" size="xl" variant="link" onPress={() => setOpen(true)}>
        <ButtonText fontFamily="$heading" variant="large" color="$primary500">
          {formatMessage('logout')}
        </ButtonText>
      </Button>
      <Bottomsheet open={isOpen} onClose={close} title={formatMessage('logout')}>
        <HStack alignItems="center" gap="$4" py="$3">
          <Icon name="logout" size="3xl" color="$primary500" transform={[{ scaleX: directed(1, -1) }]} />
          <Text flex={1} fontSize={16} lineHeight={24} textAlign="left">
            {formatMessage('logout_confirm')}
          </Text>
        </HStack>
        <HStack gap="$3" mt="$4">
          <Button testID="logoutsheet-cancel-action-btn" flex={1} size="xl" variant="outline" onPress={close}>
            <ButtonText variant="large">{formatMessage('cancel')}</ButtonText>
          </Button>
          <Button testID="logoutsheet-logout-action-btn" flex={1} size="xl" onPress={() => logout(close)}>
            <ButtonText variant="large">{formatMessage('logout')}</ButtonText>
          </Button>
        </HStack>
      </Bottomsheet>
    </>
  );
}
