import { answerWith, send } from '#/core/client';

/** Asks the back end to send a data file to an e-mail address. Throws unless it says that it will. */
export async function requestReport(path: string, body: { email: string } & Record<string, string>) {
  answerWith(await send<{ success: boolean }>(path, body), 'success');
}
