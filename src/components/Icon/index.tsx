import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { type ColorName, type ColorValue, type KitProps, styled, tokens } from '#/components/kit';
import { iconSizes } from './iconSizes';

export { iconSizes, MaterialCommunityIcons, MaterialIcons };

export type IconSize = keyof typeof iconSizes | number;
export type IconName = keyof typeof MaterialIcons.glyphMap;
export type CommunityIconName = keyof typeof MaterialCommunityIcons.glyphMap;

interface Look extends Omit<KitProps, 'color'> {
  /** A named size, a step of the kit's space, or pixels. */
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

interface GlyphProps {
  as: typeof MaterialIcons;
  name: IconName;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** The names under which the start loads the two sets; the community's own package knows its font by another. */
const familyOf = (glyphs: object) =>
  glyphs === MaterialCommunityIcons ? 'MaterialCommunityIcons' : 'material';

/** Draws the character itself: the sets' own components draw three more, and wait for fonts that the start has loaded. */
function Character({ as: glyphs, name, size, color, style, ...text }: GlyphProps) {
  const look = { fontFamily: familyOf(glyphs), fontSize: size, color };
  return (
    <Text selectable={false} allowFontScaling={false} {...text} style={[look, style]}>
      {String.fromCodePoint(Number(glyphs.glyphMap[name]))}
    </Text>
  );
}
const Glyph = styled(Character, []);

/** One glyph of an icon set. Screen readers pass over it unless it has a label. */
export function Icon({ as = MaterialIcons, name, size = 'sm', color = 'trueGray500', ...rest }: IconProps) {
  return (
    <Glyph
      aria-hidden={!rest.accessibilityLabel}
      {...rest}
      as={as as typeof MaterialIcons}
      name={name as IconName}
      size={iconPixels(size)}
      color={iconColor(color)}
    />
  );
}

function iconColor(color: string) {
  return ((tokens.colors as Record<string, string>)[color.replace('$', '')] ?? color) as ColorValue;
}

function iconPixels(size: IconSize) {
  const step = typeof size === 'string' ? iconSizes[size] : size;
  const pixels = (tokens.space as Record<string, number | string>)[step];
  return typeof pixels === 'number' ? pixels : Number(step);
}
