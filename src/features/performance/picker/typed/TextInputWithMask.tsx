/*
 * Draws a date field whose text belongs to the caller. Each change passes through shapeTypedText
 * before it reaches onChangeText, and the caller must hand the result back as value, because the
 * next change is measured against it. Only the focus is held here, for the looks of the field.
 */
import { typedFromStart } from '@sellvane/platform/mirror/directed';
import { Spoken } from '@sellvane/platform/Spoken';
import { TextInput } from '@sellvane/platform/typing/TextInput';
import { type Ref, useState } from 'react';
import { StyleSheet, type TextInput as PlainInput, type TextInputProps } from 'react-native';
import { Text, tokens, VStack } from '#/components/kit';
import { INPUT_FORMAT, shapeTypedText } from './typedDates';

/**
 * Other props go on to the input, but those set after the spread, such as style, inputMode,
 * onFocus and onBlur, replace the caller's.
 */
interface TextInputWithMaskProps extends TextInputProps {
  ref: Ref<PlainInput>;
  label: string;
  value: string;
  /**
   * Its presence alone marks the field as invalid.
   */
  error?: string;
  /** Gets the text with its slashes. */
  onChangeText: (text: string) => void;
}

/** The field of one date, with its label above and what is wrong with it below. */
export function TextInputWithMask({ label, error, onChangeText, ...input }: TextInputWithMaskProps) {
  const [isFocused, setFocused] = useState(false);
  // A mistake outranks the focus, so the field keeps the colour of the error while it is being
  // corrected.
  const color = error ? '$primary500' : isFocused ? '#3A8BEF' : '#414243';
  // The input carries this as its accessibility label, and the visible copy is hidden from screen
  // readers so that it is not read twice.
  const fullLabel = `${label} (${INPUT_FORMAT})`;
  return (
    <VStack flex={1} gap="$1">
      <VStack
        h={60}
        bg="#E7E7E7"
        borderTopLeftRadius={12}
        borderTopRightRadius={12}
        borderBottomWidth={error || isFocused ? '$2' : '$1'}
        borderColor={color}
      >
        <Text aria-hidden position="absolute" top={6} px={10} numberOfLines={1} variant="note" color={color}>
          {fullLabel}
        </Text>
        <TextInput
          {...input}
          accessibilityLabel={fullLabel}
          aria-invalid={Boolean(error)}
          style={styles.input}
          inputMode="numeric"
          autoComplete="off"
          onChangeText={text => onChangeText(shapeTypedText(text, input.value))}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
        />
      </VStack>
      <Spoken isStatus text={error}>
        <Text testID={`${input.testID}-error`} px={10} variant="caption" color="$primary500">
          {error}
        </Text>
      </Spoken>
    </VStack>
  );
}

/**
 * The label lies over the input, and the padding of 22 at the top keeps the typed text below it.
 */
const styles = StyleSheet.create({
  input: {
    ...typedFromStart,
    height: 58,
    paddingTop: 22,
    paddingBottom: 4,
    paddingHorizontal: 10,
    fontFamily: tokens.fonts.body,
    fontSize: 16,
    color: tokens.colors.grey1000,
    // The line below and the label show the focus.
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
});
