import { directed } from '@sellvane/platform/mirror/directed';
import { useState } from 'react';
import { Bottomsheet } from '#/components/Bottomsheet';
import { Icon } from '#/components/Icon';
import { Button, ButtonText, HStack, Text } from '#/components/kit';
import { useLogout } from '#/core/session';
import { translate } from '#/core/texts';

export function LogOut() {
  const logout = useLogout();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  return (
    <>
      <Button testID="logout-btn" size="xl" variant="link" onPress={() => setOpen(true)}>
        <ButtonText fontFamily="$heading" variant="large" color="$primary500">
          {translate('logout')}
        </ButtonText>
      </Button>
      <Bottomsheet open={isOpen} onClose={close} title={translate('logout')}>
        <HStack alignItems="center" gap="$4" py="$3">
          <Icon name="logout" size="3xl" color="$primary500" transform={[{ scaleX: directed(1, -1) }]} />
          <Text flex={1} fontSize={16} lineHeight={24} textAlign="left">
            {translate('logout_confirm')}
          </Text>
        </HStack>
        <HStack gap="$3" mt="$4">
          <Button testID="logoutsheet-cancel-action-btn" flex={1} size="xl" variant="outline" onPress={close}>
            <ButtonText variant="large">{translate('cancel')}</ButtonText>
          </Button>
          <Button testID="logoutsheet-logout-action-btn" flex={1} size="xl" onPress={() => logout(close)}>
            <ButtonText variant="large">{translate('logout')}</ButtonText>
          </Button>
        </HStack>
      </Bottomsheet>
    </>
  );
}
