import type { FormatMessage } from '#/core/texts';

/** Why the back end opened no account. Whatever it does not explain is an address that already has one. */
export function signUpRefusal(answer: unknown, formatMessage: FormatMessage) {
  const title = formatMessage('error');
  if (JSON.stringify(answer)?.includes('Blocked email provider.')) {
    return { title, message: formatMessage('create_account_screen.email_field.error_valid') };
  }
  const { message } = Object(answer) as { message?: { email?: unknown } | null };
  const [said] = Array.isArray(message?.email) ? (message.email as unknown[]) : [];
  if (said) return { title, message: String(said) };
  return {
    title: formatMessage('create_account_screen.account_exist.title'),
    message: formatMessage('create_account_screen.account_exist.description'),
  };
}
