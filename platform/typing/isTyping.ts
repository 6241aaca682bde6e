import { TextInput } from 'react-native';
import { isDrawnByBrowser } from '../device';

/** Whether the next key goes into a field, or into a page that is shown within the app. */
export const isTyping = () =>
  isDrawnByBrowser
    ? Boolean(document.activeElement?.matches(':read-write, iframe'))
    : TextInput.State.currentlyFocusedInput() !== null;
