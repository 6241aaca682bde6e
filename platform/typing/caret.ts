import type { TextInput, TextInputChangeEvent } from 'react-native';

/** Phones tell where the caret stands with every change, which their types do not know yet. */
export const caretOf = ({ nativeEvent }: TextInputChangeEvent) =>
  (nativeEvent as { selection?: { end: number } }).selection?.end;

export const placeCaret = (field: TextInput, place: number) => field.setSelection(place, place);
