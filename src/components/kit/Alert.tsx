import { Text as PlainText, View as PlainView, type ViewProps } from 'react-native';
import { iconPart } from './glyph';
import * as records from './records';
import { styled } from './styled';

/** Read out as soon as it shows. */
function Strip(props: ViewProps) {
  return <PlainView accessibilityRole="alert" accessibilityLiveRegion="polite" {...props} />;
}

export const Alert = styled(Strip, [records.Alert], { isWhole: true });
export const AlertText = styled(PlainText, [records.Text, records.AlertText], { part: '_text' });
export const AlertIcon = iconPart(records.AlertIcon, { part: '_icon' });
