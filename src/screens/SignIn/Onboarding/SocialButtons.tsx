import { SocialButton } from '#/components/IconButtons';
import { Divider, HStack, Text } from '#/components/kit';
import { useFormatMessage } from '#/core/texts';
import { isIOS } from '@sellvane/platform/device';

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
      <HStack gap="$6">
        {/* There it signs in only those who let the app track them, which nobody may be made to do. */}
        {isIOS ? null : <SocialButton type="facebook" onPress={onFacebookLogin} />}
        <SocialButton type="google" onPress={onGoogleLogin} />
        <SocialButton type="apple" onPress={onAppleLogin} />
      </HStack>
    </>
  );
}
