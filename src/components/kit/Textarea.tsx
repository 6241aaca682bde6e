import { View as PlainView } from 'react-native';
import { FieldFrame, fieldPart, type InputProps } from './Input';
import * as records from './records';
import { styled } from './styled';

const Frame = styled(PlainView, [records.Textarea], { isWhole: true });

/** The frame of a field of several lines; a form control around it hands it its flags. */
export function Textarea(props: InputProps) {
  return <FieldFrame frame={Frame} {...props} />;
}

export const TextareaInput = fieldPart(records.TextareaInput);
