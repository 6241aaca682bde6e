import { Text as PlainText, View as PlainView } from 'react-native';
import * as records from './records';
import { styled } from './styled';

/** What the toast service may draw: a card with a title and a few words. */
export const Toast = styled(PlainView, [records.Toast], { isWhole: true });
export const ToastTitle = styled(PlainText, [records.Text, records.ToastTitle], { part: '_text' });
export const ToastDescription = styled(PlainText, [records.Text, records.ToastDescription], {
  part: '_text',
});
