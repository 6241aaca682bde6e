import { Text as PlainText } from 'react-native';
import { iconPart } from './glyph';
import * as records from './records';
import { styled } from './styled';
import { styledPressable } from './styledPressable';

export const Fab = styledPressable([records.Fab], { isWhole: true }, { role: 'button' });
export const FabLabel = styled(PlainText, [records.Text, records.FabLabel], { part: '_text' });
export const FabIcon = iconPart(records.FabIcon, { part: '_icon' });
