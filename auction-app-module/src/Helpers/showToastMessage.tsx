import { inOnePiece, inReadingOrder } from '@sellvane/platform/mirror/directed';
import { timeToRead, toasts } from '@sellvane/platform/overlay/toasts';
import { listOf, record, text } from '@sellvane/platform/readers';
import { isLate } from '@sellvane/platform/requests/lateAnswers';
import { isUnanswered, kindOf, RequestError } from '@sellvane/platform/requests/RequestError';
import { translate } from '../Translations/translate';
import { TomatoToast } from '../Widgets/TomatoToast';

const readErrors = listOf(text);
const readBody = record({
  error: text,
  errors: readErrors,
  message: text,
  data: record({ errors: readErrors }),
});

let shown = '';

function wordsOf(body: unknown, message: string | undefined) {
  const { error, errors } = readBody(body) ?? {};
  return error || errors?.[0] || message || translate('Errors.general');
}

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
  const words = wordsOf(body, message);
  toasts.close(shown);
  shown = toasts.show({
    placement,
    duration: timeToRead(words),
    waitsForReturn: isError,
    text: words,
    render: () => <TomatoToast message={words} isError={isError} placement={placement} />,
  });
}

/** What was told of one try holds no longer than until the next. */
export const closeToast = () => toasts.close(shown);

interface Telling {
  isChange?: boolean;
  /** What it concerns, where the screen does not say so. */
  about?: string;
}

/** Tells of a failed call in the back office's own words, where it had any. An unanswered change may have been made. */
export function showFailure(failure: unknown, { isChange = false, about }: Telling = {}) {
  if (isLate(failure)) return;
  const body = failure instanceof RequestError ? failure.body : undefined;
  const lost = isUnanswered(failure) ? 'Errors.noAnswer' : kindOf(failure) === 'offline' && 'Errors.notSent';
  const words = isChange && lost ? translate(lost) : wordsOf(body, readBody(body)?.message);
  showToastMessage(undefined, withSubject(words, about), true, 'top');
}

/** An answer without a message shows nothing: the general text would tell of a failure. */
export function showSuccess(message: string | undefined, about?: string) {
  if (message) showToastMessage(undefined, withSubject(message, about), false, 'top');
}

/** In a line of its own, since a car's name is Latin in Arabic too. */
const withSubject = (words: string, about: string | undefined) =>
  about ? inReadingOrder(`${inOnePiece(about)}\n${words}`) : words;

/** @public */
export function getServerError(body: unknown, fallback?: string) {
  const { error, errors, data } = readBody(body) ?? {};
  return errors?.[0] || data?.errors?.[0] || error || fallback;
}
