import { getBaseUrl, UPLOAD_DOCUMENTS } from '#/core/addresses';
import { fetchNext } from '#/core/client';
import { useApiMutation } from '#/core/session';

const uploadDocumentApi = async (form: FormData) =>
  fetchNext<{ data?: unknown }>(await getBaseUrl(UPLOAD_DOCUMENTS), { method: 'POST', body: form });

export const useUploadDocumentMutation = () => useApiMutation(uploadDocumentApi);
