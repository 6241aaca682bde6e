import { withoutNulls } from './received';
import { RequestError } from './RequestError';

/**
 * What an answer holds: JSON without its nulls, or text that is none. Fails when it broke off in the middle, which the
 * `fetch` of Expo keeps to itself on Android: it hands over what has arrived, as if that were all (expo/expo#50213).
 */
export async function readAnswer(response: Response): Promise<{ json?: unknown; text?: string }> {
  const text = await response.text();
  try {
    return { json: withoutNulls(JSON.parse(text)) };
  } catch {
    const isHalf = text ? /^\s*[[{"]/.test(text) : Number(response.headers.get('Content-Length')) > 0;
    if (isHalf) throw new RequestError('cut', 'The answer broke off');
    return { text };
  }
}
