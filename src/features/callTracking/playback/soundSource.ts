import type { Listener } from './createPlayback';

/** What the audio package is given to play, and how to let go of it. Phones stream with the headers themselves. */
export async function soundSource(
  uri: string,
  headers: Record<string, string>,
  _listener: Pick<Listener, 'onPiece' | 'signal'>,
) {
  return { source: { uri, headers } as { uri: string }, free: () => {} };
}
