import { isUnanswered, kindOf } from '@sellvane/platform/requests/RequestError';
import type { TextKey } from '#/core/texts';

/** What the user reads of a change that has got no answer, or waits for that of an earlier try; nothing after any other. */
export function textOfNoAnswer(failure: unknown): TextKey | undefined {
  if (kindOf(failure) === 'unsettled') return 'still_checking';
  return isUnanswered(failure) ? 'no_answer' : undefined;
}
