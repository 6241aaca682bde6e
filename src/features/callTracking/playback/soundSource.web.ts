/** A browser's player sends no headers: the file is fetched whole and played from memory. */
export async function soundSource(address: string, headers: Record<string, string>, signal: AbortSignal) {
  const response = await fetch(address, { headers, signal });
  if (!response.ok) throw new Error(`The recording was refused with ${response.status}`);
  const uri = URL.createObjectURL(await response.blob());
  return { source: { uri }, free: () => URL.revokeObjectURL(uri) };
}
