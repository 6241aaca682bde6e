import { entriesWith } from '@sellvane/platform/requests/received';
import { GET_USER_DOCUMENTS } from '#/core/addresses';
import { listOf, read } from '#/core/client';
import { useApiQuery } from '#/core/requests';

export interface UserDocument {
  /** "SA" is the signed auction agreement. */
  document_type: string;
  document: string;
}

export const DOCUMENTS_KEY = ['document-viewer'];

const getUserDocumentsApi = async (signal: AbortSignal): Promise<UserDocument[]> =>
  entriesWith(listOf(await read<UserDocument[]>(GET_USER_DOCUMENTS, signal)), 'document_type', 'document');

/** The first of the user's documents of one type, or null. */
export const useGetUserDocumentsQuery = (type: string) =>
  useApiQuery({
    queryKey: [...DOCUMENTS_KEY, type],
    queryFn: ({ signal }) => getUserDocumentsApi(signal),
    select: documents => documents.find(({ document_type }) => document_type === type) ?? null,
    staleTime: Infinity,
  });
