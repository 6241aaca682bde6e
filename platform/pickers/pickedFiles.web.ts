// Browsers hand out the file itself, under an address within the page.
const read = async (address: string) => (await fetch(address)).blob();

export const fileSize = async (address: string) => (await read(address)).size;

export async function putFile(url: string, address: string, type: string) {
  const headers = { 'Content-Type': type };
  const answer = await fetch(url, { method: 'PUT', headers, body: await read(address), credentials: 'omit' });
  return answer.status;
}

// There is no copy to delete.
export const deletePick = async (_address: string) => {};
export const deleteOldPicks = async () => {};
