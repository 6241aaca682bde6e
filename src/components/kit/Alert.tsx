import { Text as PlainText, View as PlainView } from 'react-native';
import { iconPart } from './glyph';
import * as records from './records';
import { styled } from './styled';

export const Alert = styled(PlainView, [records.Alert], { isWhole: true });
export const AlertText = styled(PlainText, [records.Text, records.AlertText], { part: '_text' });
export const AlertIcon = iconPart(records.AlertIcon, { part: '_icon' });
