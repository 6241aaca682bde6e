export async function putFile(url: string, address: string, type: string) {
  const body = await (await fetch(address)).blob();
  return (await fetch(url, { method: 'PUT', headers: { 'Content-Type': type }, body, credentials: 'omit' }))
    .status;
}
