export async function formFile(address: string, name: string, type?: string): Promise<Blob> {
  const content = await (await fetch(address)).blob();
  return new File([content], name, { type });
}
