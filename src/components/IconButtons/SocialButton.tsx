import { images } from '#/components/images';
import { Box, Image } from '#/components/kit';
import { PressableWithEffect, type PressableWithEffectProps } from '#/components/PressableWithEffect';

interface SocialButtonProps extends PressableWithEffectProps {
  type: 'apple' | 'facebook' | 'google';
}

export function SocialButton({ type, ...props }: SocialButtonProps) {
  return (
    <PressableWithEffect flex={1} accessibilityLabel={type} {...props}>
      <Box
        px="$4"
        py="$2"
        borderWidth="$1"
        borderColor="$grey500"
        borderRadius={4}
        alignItems="center"
        justifyContent="center"
      >
        <Image source={images.social_icons[type]} w={32} h={32} alt={type} />
      </Box>
    </PressableWithEffect>
  );
}
