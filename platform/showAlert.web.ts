/** The browser names the button itself. */
export async function showAlert(title: string, message: string) {
  window.alert(`${title}\n\n${message}`);
}
