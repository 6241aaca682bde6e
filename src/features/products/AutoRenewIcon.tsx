import { Icon } from '#/components/Icon';
import { Center, type ColorValue } from '#/components/kit';

interface AutoRenewIconProps {
  size?: 'small' | 'large';
  bgColor?: ColorValue;
}

const sizes = { small: { circle: 14, glyph: 2 }, large: { circle: 16, glyph: 3 } } as const;

/** The mark of what renews or applies itself. */
export function AutoRenewIcon({ size = 'small', bgColor = '$blue600' }: AutoRenewIconProps) {
  const { circle, glyph } = sizes[size];
  return (
    <Center w={circle} h={circle} borderRadius="$full" bg={bgColor}>
      <Icon name="autorenew" size={glyph} color="$white" />
    </Center>
  );
}
