import { isDrawnByBrowser } from '@sellvane/platform/device';
import { typedFromStart } from '@sellvane/platform/mirror/directed';
import { TextInput } from '@sellvane/platform/typing/TextInput';
import { type ComponentPropsWithRef, createContext, use, useState } from 'react';
import {
  Text as PlainText,
  type TextProps,
  type TextStyle,
  View as PlainView,
  type ViewProps,
} from 'react-native';
import { useFormControl } from './FormControl';
import { iconPart } from './glyph';
import type { StyleRecord } from './record';
import * as records from './records';
import { type Styled, styled } from './styled';
import { styledPressable } from './styledPressable';

interface FieldState {
  isDisabled?: boolean;
  isReadOnly?: boolean;
  isInvalid?: boolean;
  onFocusChange?: (isFocused: boolean) => void;
}

const FieldContext = createContext<FieldState>({});

const Frame = styled(PlainView, [records.Input], { isWhole: true });

export interface InputProps extends Styled<typeof PlainView> {
  isReadOnly?: boolean;
}

/** The frame of a one-line field; a form control around it hands it its flags. */
export function Input(props: InputProps) {
  return <FieldFrame frame={Frame} {...props} />;
}

/** What the frames of inputs and text areas have in common. */
export function FieldFrame({ frame: Framed, isReadOnly, ...props }: InputProps & { frame: typeof Frame }) {
  const control = useFormControl();
  const [isFocused, setFocused] = useState(false);
  const [isHovered, setHovered] = useState(false);
  const isDisabled = props.isDisabled ?? control.isDisabled;
  const isInvalid = props.isInvalid ?? control.isInvalid;

  return (
    <FieldContext
      value={{
        isDisabled,
        isInvalid,
        isReadOnly: isReadOnly ?? control.isReadOnly,
        onFocusChange: setFocused,
      }}
    >
      <Framed
        onPointerEnter={() => setHovered(true)}
        onPointerLeave={() => setHovered(false)}
        isFocused={isFocused}
        isHovered={isHovered}
        {...props}
        isDisabled={isDisabled}
        isInvalid={isInvalid}
      />
    </FieldContext>
  );
}

interface FieldProps extends ComponentPropsWithRef<typeof TextInput> {
  type?: 'text' | 'password';
}

/** The phone preview shows the focus as phones do, on the frame alone. */
const withoutRing = isDrawnByBrowser ? ({ outlineStyle: 'none' } as unknown as TextStyle) : undefined;

function Field({ type, onFocus, onBlur, ...props }: FieldProps) {
  const { isDisabled, isReadOnly, isInvalid, onFocusChange } = use(FieldContext);
  const { labelId, isRequired } = useFormControl();
  return (
    <TextInput
      secureTextEntry={type === 'password'}
      editable={!isDisabled && !isReadOnly}
      aria-labelledby={props.accessibilityLabel ? undefined : labelId}
      {...{ 'aria-disabled': isDisabled, 'aria-invalid': isInvalid, 'aria-required': isRequired }}
      {...props}
      style={[props.style, withoutRing]}
      onFocus={event => {
        onFocusChange?.(true);
        onFocus?.(event);
      }}
      onBlur={event => {
        onFocusChange?.(false);
        onBlur?.(event);
      }}
    />
  );
}

/** Typed text is set like any other. Phones give fields an inner margin of their own, browsers a width. */
const typed: StyleRecord = { fontFamily: '$body', py: 0, minWidth: 0, ...typedFromStart };

export const fieldPart = (record: StyleRecord) => styled(Field, [typed, record], { part: '_input' });

export const InputField = fieldPart(records.InputField);
export type InputFieldProps = Parameters<typeof InputField>[0];

interface ChosenProps extends Omit<TextProps, 'children'> {
  value?: string;
  placeholder?: string;
  placeholderTextColor?: string;
}

/** No input: a button may not hold what can take the focus. */
function Chosen({ value, placeholder, placeholderTextColor, style, ...text }: ChosenProps) {
  return (
    <PlainText numberOfLines={1} {...text} style={[style, !value && { color: placeholderTextColor }]}>
      {value || placeholder}
    </PlainText>
  );
}

export const chosenPart = (record: StyleRecord) =>
  styled(Chosen, [{ fontFamily: '$body', textAlign: 'left' }, record, { h: 'auto', alignSelf: 'center' }], {
    part: '_input',
  });

/** The value of a field that is a button as a whole. */
export const InputChosen = chosenPart(records.InputField);

/** @public */
export const InputIcon = iconPart(records.InputIcon, { part: '_icon' });

const Slot = styled(PlainView, [records.InputSlot], { part: '_other' });
const PressableSlot = styledPressable([records.InputSlot], { part: '_other' }, { role: 'button' });

export type InputSlotProps = Parameters<typeof PressableSlot>[0];

/** Holds what stands beside the text. */
export function InputSlot(props: InputSlotProps) {
  return props.onPress ? <PressableSlot {...props} /> : <Slot {...(props as ViewProps)} />;
}
