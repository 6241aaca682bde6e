import { View as PlainView } from 'react-native';
import * as records from './records';
import { styled } from './styled';

/** Buttons of one size in a row; `flexDirection="column"` stacks them. */
export const ButtonGroup = styled(PlainView, [{ flexDirection: 'row' }, records.ButtonGroup], {
  isWhole: true,
});

/** @public */
export const ButtonGroupHSpacer = styled(PlainView, [records.ButtonGroupHSpacer]);
/** @public */
export const ButtonGroupVSpacer = styled(PlainView, [records.ButtonGroupVSpacer]);
