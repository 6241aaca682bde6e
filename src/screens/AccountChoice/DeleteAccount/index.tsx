import { useEffect, useEffectEvent } from 'react';
import { Form } from '#/components/Form';
import { images } from '#/components/images';
import { Center, Heading, Image, Text } from '#/components/kit';
import { Screen } from '#/components/Screen';
import { useLogout } from '#/core/session';
import { translate } from '#/core/texts';

const TIME_TO_READ = 4000;

/** Confirms that the account is gone, and ends the session by itself. */
export function DeleteAccountScreen() {
  const logout = useLogout();

  const leave = useEffectEvent(() => logout());
  useEffect(() => {
    const timer = setTimeout(leave, TIME_TO_READ);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Screen safeArea bg="$white">
      <Form
        buttonTitle={translate('common.done')}
        buttonProps={{ testID: 'delete-account-done-btn' }}
        onSubmit={() => logout()}
        withBottomSpacing={false}
        isCentered
        scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}
      >
        <Center flex={1} px="$4" py="$10">
          <Image source={images.delete_account.check} alt="Delete Account Complete" w={80} h={80} />
          <Heading mt="$6" textAlign="center">
            {translate('delete_account_screen.title')}
          </Heading>
          <Text mt="$2" textAlign="center">
            {translate('delete_account_screen.description')}
          </Text>
        </Center>
      </Form>
    </Screen>
  );
}
