import { Form } from '#/components/Form';
import { images } from '#/components/images';
import { Heading, HStack, Image, Text, VStack } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { Screen } from '#/components/Screen';
import { contactSellvane } from '#/core/links';
import { useRoutes } from '#/core/routes';
import { useFormatMessage } from '#/core/texts';

/** After the sign-up: the account opens with the link in the mail. */
export function VerifyEmailScreen() {
  const formatMessage = useFormatMessage();
  const { resetTo } = useRoutes();
  const handleClose = () => resetTo('OnboardingScreen', 'LoginScreen');
  return (
    <Screen safeArea>
      <Form
        buttonTitle={formatMessage('verify_email_screen.login')}
        buttonProps={{ testID: 'verify-email-login-btn' }}
        onSubmit={handleClose}
        withBottomSpacing={false}
        scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}
      >
        <VStack flex={1} alignItems="center" justifyContent="center" py="$4" $lg-pt="$16">
          <Image
            source={images.verify_email.paper_plane}
            alt="Verify Email"
            w={176}
            h={91}
            contentFit="contain"
          />
          <Heading mt="$6" fontSize={20} textAlign="center">
            {formatMessage('verify_email_screen.title')}
          </Heading>
          <Text mt="$3" fontSize={16} textAlign="center">
            {formatMessage('verify_email_screen.description')}
          </Text>
        </VStack>
        <HStack alignItems="center" justifyContent="center" flexWrap="wrap">
          <Text>{formatMessage('verify_email_screen.need_help')} </Text>
          <PressableWithEffect
            testID="verify-email-contact-btn"
            accessibilityRole="link"
            minH={44}
            justifyContent="center"
            onPress={contactSellvane}
          >
            <Text fontSize={18} color="$blue600">
              {formatMessage('verify_email_screen.contact_us')}
            </Text>
          </PressableWithEffect>
        </HStack>
      </Form>
    </Screen>
  );
}
