import { getFileExtension } from '@sellvane/platform/pickers/getFileExtension';
import { byAnybody, sendOrFind } from '@sellvane/platform/requests/sendOrFind';
import { getBaseUrl, UPLOAD_DOCUMENTS, START_AUTO_AGENT_WORKFLOW } from '#/core/addresses';
import { answerWith, fetchNext, formFile, confirmed } from '#/core/client';
import { type MutationOptions, useApiMutation } from '#/core/requests';
import { type DocumentCode, IMAGE_MIME_TYPES, DEALER_ACCOUNT_STATUS } from '#/core/vocabulary';
import { fetchDealerInfo } from '#/features/session';

interface PickedDocument {
  documentType: DocumentCode;
  /** Where the file lies on the device. */
  address: string;
}

async function sendDocument({ documentType, address }: PickedDocument): Promise<unknown> {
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

/** An applicant is asked only for what is missing: a document that is no longer missing has arrived. */
const uploadDocumentApi = (document: PickedDocument) =>
  sendOrFind(
    () => sendDocument(document),
    byAnybody(async () => {
      const missing = (await fetchDealerInfo()).accounts.auto_agent?.document_status?.remaining;
      return missing && !missing.includes(document.documentType) ? [document.documentType] : [];
    }),
  );

export const useUploadDocumentMutation = (options: MutationOptions<unknown, PickedDocument>) =>
  useApiMutation(uploadDocumentApi, options);

/** The name and type under which a picked file is sent. */
export function documentFile(document: DocumentCode, address: string) {
  const extension = getFileExtension(address).toLowerCase();
  return { name: `${document}.${extension}`, type: IMAGE_MIME_TYPES[extension] };
}

/** Hands the application with all its documents to the marketplace's team. */
const startAutoAgentWorkflowApi = () =>
  sendOrFind(
    async () => confirmed(await fetchNext(await getBaseUrl(START_AUTO_AGENT_WORKFLOW))),
    byAnybody(async () => {
      const status = (await fetchDealerInfo()).accounts.auto_agent?.status;
      return status === DEALER_ACCOUNT_STATUS.VERIFICATION_PENDING ? [status] : [];
    }),
  );

export const useStartAutoAgentWorkflowMutation = (options: MutationOptions<unknown, void>) =>
  useApiMutation(startAutoAgentWorkflowApi, options);
