/** What the audio package is given to play, and how to let go of it. Phones stream with the headers themselves. */
export async function soundSource(uri: string, headers: Record<string, string>, _signal: AbortSignal) {
  return { source: { uri, headers } as { uri: string }, free: () => {} };
}
