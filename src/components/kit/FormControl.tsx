import { createContext, use, useId } from 'react';
import { Text as PlainText, View as PlainView, type ViewProps } from 'react-native';
import { iconPart } from './glyph';
import * as records from './records';
import { type Styled, styled } from './styled';

interface FormControlFlags {
  isInvalid?: boolean;
  isDisabled?: boolean;
  isRequired?: boolean;
  isReadOnly?: boolean;
}

interface FormControlState extends FormControlFlags {
  /** Names the field inside for screen readers. */
  labelId?: string;
}

const FormControlContext = createContext<FormControlState>({});

/** The flags of the form control around a field. */
export const useFormControl = () => use(FormControlContext);

const Frame = styled(PlainView, [records.FormControl], { isWhole: true });

export type FormControlProps = Styled<typeof PlainView> & FormControlFlags;

export function FormControl({ isRequired, isReadOnly, ...props }: FormControlProps) {
  const { isInvalid, isDisabled } = props;
  const labelId = useId();
  return (
    <FormControlContext value={{ isInvalid, isDisabled, isRequired, isReadOnly, labelId }}>
      <Frame {...props} />
    </FormControlContext>
  );
}

const Asterisk = styled(PlainText, [records.Text, { color: '$error600', ml: '$0.5' }], {
  part: '_labelAstrick',
});

function LabelRow({ children, ...props }: ViewProps) {
  const { isRequired, labelId } = useFormControl();
  return (
    <PlainView {...props} nativeID={labelId}>
      {children}
      {isRequired ? <Asterisk aria-hidden>*</Asterisk> : null}
    </PlainView>
  );
}

export const FormControlLabel = styled(LabelRow, [records.FormControlLabel]);
export const FormControlLabelText = styled(PlainText, [records.Text, records.FormControlLabelText], {
  part: '_labelText',
});

export const FormControlHelper = styled(PlainView, [records.FormControlHelper]);
export const FormControlHelperText = styled(PlainText, [records.Text, records.FormControlHelperText], {
  part: '_helperText',
});

/** Shows only while the control is invalid. */
function ErrorRow(props: ViewProps) {
  const { isInvalid } = useFormControl();
  return isInvalid ? <PlainView {...props} /> : null;
}

export const FormControlError = styled(ErrorRow, [records.FormControlError]);
export const FormControlErrorIcon = iconPart(records.FormControlErrorIcon);
export const FormControlErrorText = styled(PlainText, [records.Text, records.FormControlErrorText], {
  part: '_errorText',
});
