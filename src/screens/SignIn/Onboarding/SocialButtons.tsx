/*
 * Asks each provider's service whether it is available and draws a button for those that are,
 * under a dividing line of text. The press handlers come from the caller; nothing here signs
 * anyone in.
 */
import { SocialButton } from '#/components/IconButtons';
import { Divider, HStack, Text } from '#/components/kit';
import * as apple from '#/core/services/appleSignIn';
import * as facebook from '#/core/services/facebookSignIn';
import * as google from '#/core/services/googleSignIn';
import { translate } from '#/core/texts';

interface SocialButtonsProps {
  onFacebookLogin: () => void;
  onGoogleLogin: () => void;
  onAppleLogin: () => void;
}

/** The providers that this build can ask; nothing when there is none. */
export function SocialButtons({ onFacebookLogin, onGoogleLogin, onAppleLogin }: SocialButtonsProps) {
  // The order of this list is the order of the buttons. The literal types kept by `as const` let
  // each `type` serve as the button's type and key.
  const providers = [
    { type: 'facebook', service: facebook, onPress: onFacebookLogin },
    { type: 'google', service: google, onPress: onGoogleLogin },
    { type: 'apple', service: apple, onPress: onAppleLogin },
  ] as const;
  const offered = providers.filter(({ service }) => service.isAvailable());
  // Without this, the text "or continue with" would stand there with nothing below it.
  if (!offered.length) return null;

  return (
    <>
      <HStack alignItems="center" gap="$3" my="$4">
        <Divider flex={1} bg="$grey200" />
        <Text color="$grey500">{translate('onboarding.or_continue_with')}</Text>
        <Divider flex={1} bg="$grey200" />
      </HStack>
      <HStack gap="$6">
        {offered.map(({ type, onPress }) => (
          <SocialButton key={type} type={type} onPress={onPress} />
        ))}
      </HStack>
    </>
  );
}
