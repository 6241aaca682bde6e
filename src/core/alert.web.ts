/**
 * The browser's alert takes a single text, so a blank line parts title from message.
 */
export const showAlert = (title: string, message: string) => window.alert(`${title}\n\n${message}`);
