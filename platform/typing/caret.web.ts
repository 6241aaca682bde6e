import type { TextInput, TextInputChangeEvent } from 'react-native';

/** Fields for mail addresses do not tell. */
export const caretOf = ({ target }: TextInputChangeEvent) =>
  (target as unknown as HTMLInputElement).selectionEnd ?? undefined;

export function placeCaret(field: TextInput, place: number) {
  // React puts a text back that was refused once the event is over, and the caret at its end.
  queueMicrotask(() => (field as unknown as HTMLInputElement).setSelectionRange(place, place));
}
