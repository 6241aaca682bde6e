import type { Listener } from './createPlayback';

/** A browser's player sends no headers: the file is fetched whole and played from memory. */
export async function soundSource(
  address: string,
  headers: Record<string, string>,
  { onPiece, signal }: Pick<Listener, 'onPiece' | 'signal'>,
) {
  const response = await fetch(address, { headers, signal });
  if (!response.ok) throw new Error(`The recording was refused with ${response.status}`);
  const pieces = response.clone().body!.getReader();
  while (!(await pieces.read()).done) onPiece();
  const uri = URL.createObjectURL(await response.blob());
  return { source: { uri }, free: () => URL.revokeObjectURL(uri) };
}
