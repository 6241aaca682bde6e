import { isDrawnByBrowser } from '../device';

/**
 * A finger that drags a list puts the keyboard away. A browser cannot tell a drag from any other move: a list that
 * glides out, or that a search has shortened, would take the focus from the field in which the user is typing.
 */
export const keyboardDismissMode = isDrawnByBrowser ? 'none' : 'on-drag';
