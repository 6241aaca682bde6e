import { TextInput, type TextInputChangeEvent } from 'react-native';

/** Phones tell where the caret stands with every change, which their types do not know yet. */
export const caretOf = ({ nativeEvent }: TextInputChangeEvent) =>
  (nativeEvent as { selection?: { end: number } }).selection?.end;

/** Moves the caret of the field in use. */
export const placeCaret = (place: number) =>
  (TextInput.State.currentlyFocusedInput() as TextInput | undefined)?.setSelection(place, place);
