import { Text as PlainText, View as PlainView } from 'react-native';
import { iconPart } from './glyph';
import * as records from './records';
import { styled } from './styled';

export const Badge = styled(PlainView, [records.Badge], { isWhole: true });
export const BadgeText = styled(PlainText, [records.Text, records.BadgeText], { part: '_text' });
export const BadgeIcon = iconPart(records.BadgeIcon, { part: '_icon' });
