import type { StyleProp, TextStyle } from 'react-native';
import {
  type ColorName,
  type ColorValue,
  type CommunityIconName,
  type IconName,
  type KitProps,
  MaterialCommunityIcons,
  MaterialIcons,
  styled,
  tokens,
} from '#/components/kit';
import { iconSizes } from './iconSizes';

export { type CommunityIconName, type IconName, iconSizes, MaterialCommunityIcons, MaterialIcons };

export type IconSize = keyof typeof iconSizes | number;

interface Look extends Omit<KitProps, 'color'> {
  /** A named size, or steps of the kit's space: four pixels each. */
  size?: IconSize;
  /** With or without its "$". */
  color?: ColorValue | ColorName;
  style?: StyleProp<TextStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

export type IconProps = Look &
  (
    | { as?: typeof MaterialIcons; name: IconName }
    | { as: typeof MaterialCommunityIcons; name: CommunityIconName }
  );

const Material = styled(MaterialIcons, []);
const Community = styled(MaterialCommunityIcons, []);

/** One glyph of an icon set. Screen readers pass over it unless it has a label. */
export function Icon({ as, name, size = 'sm', color = 'trueGray500', ...rest }: IconProps) {
  const look = {
    'aria-hidden': !rest.accessibilityLabel,
    role: rest.accessibilityLabel ? ('img' as const) : undefined,
    ...rest,
    size: iconPixels(size),
    color: iconColor(color),
  };
  return as === MaterialCommunityIcons ? (
    <Community {...look} name={name as CommunityIconName} />
  ) : (
    <Material {...look} name={name as IconName} />
  );
}

function iconColor(color: string) {
  return ((tokens.colors as Record<string, string>)[color.replace('$', '')] ?? color) as ColorValue;
}

const iconPixels = (size: IconSize) => 4 * (typeof size === 'string' ? iconSizes[size] : size);
