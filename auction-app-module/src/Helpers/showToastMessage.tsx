import { toasts } from '@sellvane/platform/overlay/toasts';
import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { isUnanswered, RequestError } from '@sellvane/platform/requests/RequestError';
import { listOf, record, text } from '../Records/readers';
import { TranslationManager } from '../Translations/TranslationManager';
import { TomatoToast } from '../Widgets/TomatoToast';

const DURATION = 3000;

const readErrors = listOf(text);
const readBody = record({
  error: text,
  errors: readErrors,
  message: text,
  data: record({ errors: readErrors }),
});

let shown = '';

/**
 * Shows the error that a failed answer's body holds, else the message. It takes the place of the toast before it.
 * At the top it leaves the buttons free: whoever bids or haggles needs them again at once.
 */
export function showToastMessage(
  body?: unknown,
  message?: string,
  isError = true,
  placement: 'top' | 'bottom' = 'bottom',
) {
  const { error, errors } = readBody(body) ?? {};
  const words = error || errors?.[0] || message || TranslationManager.getInstance().t('Errors.general');
  toasts.close(shown);
  shown = toasts.show({
    placement,
    duration: DURATION,
    render: () => <TomatoToast message={words} isError={isError} placement={placement} />,
  });
}

/** Tells of a failed call in the back office's own words, where it had any. An unanswered change may have been made. */
export function showFailure(failure: unknown, { isChange = false } = {}) {
  if (isLate(failure)) return;
  if (isChange && isUnanswered(failure)) {
    return showToastMessage(undefined, TranslationManager.getInstance().t('Errors.noAnswer'), true, 'top');
  }
  const body = failure instanceof RequestError ? failure.body : undefined;
  showToastMessage(body, readBody(body)?.message, true, 'top');
}

/** An answer without a message shows nothing: the general text would tell of a failure. */
export function showSuccess(message: string | undefined) {
  if (message) showToastMessage(undefined, message, false, 'top');
}

export function getServerError(body: unknown, fallback?: string) {
  const { error, errors, data } = readBody(body) ?? {};
  return errors?.[0] || data?.errors?.[0] || error || fallback;
}
