import { getBaseUrl } from '#/core/addresses';
import { fetchNext, isFailedAnswer } from '#/core/client';

/** Asks the back end to send a data file to an e-mail address. Says whether it will. */
export async function requestReport(path: string, body: { email: string } & Record<string, string>) {
  const answer = await fetchNext<{ success: boolean }>(await getBaseUrl(path), {
    method: 'POST',
    body: JSON.stringify(body),
  });
  return !isFailedAnswer(answer) && answer.success === true;
}
