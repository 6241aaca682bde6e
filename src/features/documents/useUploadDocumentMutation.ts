import { getBaseUrl, UPLOAD_DOCUMENTS } from '#/core/addresses';
import { answerWith, fetchNext, formFile } from '#/core/client';
import { type MutationOptions, useApiMutation } from '#/core/session';
import type { DocumentCode } from '#/core/vocabulary';
import { documentFile } from './documentFile';

interface PickedDocument {
  documentType: DocumentCode;
  /** Where the file lies on the device. */
  address: string;
}

async function uploadDocumentApi({ documentType, address }: PickedDocument) {
  const { name, type } = documentFile(documentType, address);
  const form = new FormData();
  form.append('document_type', documentType);
  form.append('document', await formFile(address, name, type));
  const answer = await fetchNext<{ data: unknown }>(await getBaseUrl(UPLOAD_DOCUMENTS), {
    method: 'POST',
    body: form,
  });
  return answerWith(answer, 'data');
}

export const useUploadDocumentMutation = (options: MutationOptions<unknown, PickedDocument>) =>
  useApiMutation(uploadDocumentApi, options);
