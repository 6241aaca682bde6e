import { type ColorValue, Text, type TextProps } from 'react-native';
import { communityGlyphs, materialGlyphs } from '#/core/glyphs';

/** The glyphs that the app ships. `npm run fonts` adds every other one of the set that the code names. */
export type IconName = keyof typeof materialGlyphs;
export type CommunityIconName = keyof typeof communityGlyphs;

interface GlyphProps<Name> extends TextProps {
  name: Name;
  size?: number;
  color?: ColorValue;
}

export const MaterialIcons = (props: GlyphProps<IconName>) => character('material', materialGlyphs, props);

export const MaterialCommunityIcons = (props: GlyphProps<CommunityIconName>) =>
  character('MaterialCommunityIcons', communityGlyphs, props);

/** The start has loaded both fonts. */
function character<Name extends string>(
  fontFamily: string,
  glyphs: Partial<Record<Name, number>>,
  { name, size, color, style, ...text }: GlyphProps<Name>,
) {
  const codePoint = glyphs[name];
  return (
    <Text
      selectable={false}
      allowFontScaling={false}
      {...text}
      style={[{ fontSize: size, color }, style, { fontFamily, fontWeight: 'normal' }]}
    >
      {codePoint ? String.fromCodePoint(codePoint) : null}
    </Text>
  );
}
