import { getBaseUrl } from '#/core/addresses';
import { answerWith, confirmed, fetchNext } from '#/core/client';

/** Asks the back end to send a data file to an e-mail address. Throws unless it says that it will. */
export async function requestReport(path: string, body: { email: string } & Record<string, string>) {
  const answer = await fetchNext<{ success: boolean }>(await getBaseUrl(path), {
    method: 'POST',
    body: JSON.stringify(body),
  });
  confirmed(answerWith(answer, 'success'));
}
