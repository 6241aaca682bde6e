import { Text as PlainText } from 'react-native';
import { iconPart } from './glyph';
import * as records from './records';
import { styled } from './styled';
import { styledPressable } from './styledPressable';

/** The rows of a list of choices. */
export const ActionsheetItem = styledPressable(
  [records.ActionsheetItem],
  { isWhole: true },
  { accessibilityRole: 'button' },
);
export const ActionsheetItemText = styled(PlainText, [records.Text, records.ActionsheetItemText], {
  part: '_text',
});
export const ActionsheetIcon = iconPart(records.ActionsheetIcon, { part: '_icon' });
