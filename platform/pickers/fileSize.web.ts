/** A picked file is an address within the page. */
export async function fileSize(address: string) {
  return (await (await fetch(address)).blob()).size;
}
