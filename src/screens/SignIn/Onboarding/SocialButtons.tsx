import { SocialButton } from '#/components/IconButtons';
import { Divider, HStack, Text } from '#/components/kit';
import { useFormatMessage } from '#/core/texts';

interface SocialButtonsProps {
  onFacebookLogin: () => void;
  onGoogleLogin: () => void;
  onAppleLogin: () => void;
}

export function SocialButtons({ onFacebookLogin, onGoogleLogin, onAppleLogin }: SocialButtonsProps) {
  const formatMessage = useFormatMessage();
  return (
    <>
      <HStack alignItems="center" space="md" my="$4">
        <Divider flex={1} bg="$grey200" />
        <Text color="$grey500">{formatMessage('onboarding.or_continue_with')}</Text>
        <Divider flex={1} bg="$grey200" />
      </HStack>
      <HStack>
        <SocialButton type="facebook" onPress={onFacebookLogin} />
        <SocialButton type="google" mx="$6" onPress={onGoogleLogin} />
        <SocialButton type="apple" onPress={onAppleLogin} />
      </HStack>
    </>
  );
}
