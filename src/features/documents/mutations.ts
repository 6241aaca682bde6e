import type { PickedFile } from '@sellvane/platform/pickers';
import { getFileExtension } from '@sellvane/platform/pickers/getFileExtension';
import { START_AUTO_AGENT_WORKFLOW, UPLOAD_DOCUMENTS } from '#/core/addresses';
import { answerWith, formFile, send, sendOrFind } from '#/core/client';
import { type MutationOptions, useApiMutation } from '#/core/requests';
import { DEALER_ACCOUNT_STATUS, type DocumentCode, IMAGE_MIME_TYPES } from '#/core/vocabulary';
import { fetchDealerInfo } from '#/features/session';

interface PickedDocument {
  documentType: DocumentCode;
  file: PickedFile;
}

async function sendDocument({ documentType, file }: PickedDocument) {
  const { name, type } = documentFile(documentType, file);
  const form = new FormData();
  form.append('document_type', documentType);
  form.append('document', await formFile(file.uri, name, type));
  answerWith(await send<{ data: unknown }>(UPLOAD_DOCUMENTS, form), 'data');
}

/** An applicant is asked only for what is missing: a document that is no longer missing has arrived. */
const uploadDocumentApi = (document: PickedDocument) =>
  sendOrFind(
    () => sendDocument(document),
    async () => {
      const missing = (await fetchDealerInfo()).accounts.auto_agent?.document_status?.remaining;
      return missing?.every(code => code !== document.documentType);
    },
  );

export const useUploadDocumentMutation = (options: MutationOptions<unknown, PickedDocument>) =>
  useApiMutation(uploadDocumentApi, options);

/** The name and type under which a picked file is sent. What comes from Drive or a chat may have a name without an ending. */
export function documentFile(document: DocumentCode, file: PickedFile) {
  const written = getFileExtension(file.name).toLowerCase();
  const byType = Object.keys(IMAGE_MIME_TYPES).find(each => IMAGE_MIME_TYPES[each] === file.type);
  const extension = written in IMAGE_MIME_TYPES ? written : (byType ?? written);
  return { name: `${document}.${extension}`, type: IMAGE_MIME_TYPES[extension] };
}

/** Hands the application with all its documents to the marketplace's team. */
const startAutoAgentWorkflowApi = () =>
  sendOrFind(
    () => send(START_AUTO_AGENT_WORKFLOW, undefined, 'GET'),
    async () =>
      (await fetchDealerInfo()).accounts.auto_agent?.status === DEALER_ACCOUNT_STATUS.VERIFICATION_PENDING,
  );

export const useStartAutoAgentWorkflowMutation = (options: MutationOptions<unknown, void>) =>
  useApiMutation(startAutoAgentWorkflowApi, options);
