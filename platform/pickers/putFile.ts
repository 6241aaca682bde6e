import { File } from 'expo-file-system';

/** Sends the bytes of a picked file as the body of a PUT, without any session, and gives the answer's status. */
export async function putFile(url: string, address: string, type: string) {
  const { status } = await new File(address).upload(url, {
    httpMethod: 'PUT',
    headers: { 'Content-Type': type },
    // In the background iOS would wait for a network for days, with the spinner on.
    sessionType: 'foreground',
  });
  return status;
}
