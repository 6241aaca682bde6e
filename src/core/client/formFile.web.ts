/**
 * Fetches an address first, as `File` would take the string itself for content.
 */
export async function formFile(
  file: string | Uint8Array<ArrayBuffer>,
  name: string,
  type?: string,
): Promise<Blob> {
  const content = typeof file === 'string' ? await (await fetch(file)).blob() : file;
  return new File([content], name, { type });
}
