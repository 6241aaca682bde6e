import { getBaseUrl, UPLOAD_DOCUMENTS } from '#/core/addresses';
import { ERRORS, fetchNext } from '#/core/client';
import { useApiMutation } from '#/core/session';

async function uploadDocumentApi(form: FormData) {
  const address = await getBaseUrl(UPLOAD_DOCUMENTS);
  try {
    return await fetchNext<{ data?: unknown }>(address, { method: 'POST', body: form });
  } catch (failure) {
    // Files take long on a weak signal. The screen offers another try; the crash screen would only be in its way.
    if (failure instanceof Error && failure.message.includes(ERRORS.TIMEOUT)) throw new Error('Too slow');
    throw failure;
  }
}

export const useUploadDocumentMutation = () => useApiMutation(uploadDocumentApi);
