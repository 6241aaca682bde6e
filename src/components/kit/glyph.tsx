import type { ElementType } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { type CommunityIconName, type IconName, MaterialIcons } from './iconSets';
import type { StyleRecord } from './record';
import * as records from './records';
import { type Role, styled } from './styled';

interface GlyphProps {
  /** Draws the icon: a glyph set, or a picture of its own. */
  as?: ElementType;
  name?: IconName | CommunityIconName;
  size?: number;
  style?: StyleProp<TextStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

function Glyph({ as: Picture = MaterialIcons, name, size = 18, style, ...rest }: GlyphProps) {
  const { color } = StyleSheet.flatten(style);
  const isSilent = !rest.accessibilityLabel;
  return <Picture name={name} size={size} color={color} style={style} aria-hidden={isSilent} {...rest} />;
}

/** An icon part of a kit component, which gives it its size and colour. Screen readers pass over it unless it has a label. */
export const iconPart = (record: StyleRecord, role?: Role) => styled(Glyph, [records.BaseIcon, record], role);

interface MarkProps {
  size?: number;
  color?: ColorValue;
  style?: StyleProp<TextStyle>;
}

export const CheckIcon = (props: MarkProps) => <MaterialIcons {...props} name="check" />;
export const ChevronDownIcon = (props: MarkProps) => <MaterialIcons {...props} name="expand-more" />;
export const ChevronUpIcon = (props: MarkProps) => <MaterialIcons {...props} name="expand-less" />;

/** The dot of a radio button: a little over half of its icon's size. */
export function CircleIcon({ size = 18, color }: MarkProps) {
  const width = Math.round(size * 0.6);
  return <View style={{ width, height: width, borderRadius: width, backgroundColor: color }} />;
}
