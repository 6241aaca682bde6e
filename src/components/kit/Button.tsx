import type { ComponentProps } from 'react';
import { Text as PlainText } from 'react-native';
import { iconPart } from './glyph';
import * as records from './records';
import { spinnerPart } from './Spinner';
import { styled } from './styled';
import { styledPressable } from './styledPressable';

export const Button = styledPressable(
  [records.Button],
  { part: '_button', isWhole: true },
  // Most are 40 high.
  { role: 'button', hitSlop: { top: 4, bottom: 4 } },
);
export const ButtonText = styled(PlainText, [records.Text, records.ButtonText, records.textVariants], {
  part: '_text',
});
export const ButtonIcon = iconPart(records.ButtonIcon, { part: '_icon' });
export const ButtonSpinner = spinnerPart(records.ButtonSpinner, { part: '_spinner' });

export type ButtonProps = ComponentProps<typeof Button>;
