import { entriesWith } from '@sellvane/platform/requests/received';
import { getBaseUrl, GET_USER_DOCUMENTS } from '#/core/addresses';
import { fetchNext, listOf } from '#/core/client';
import { useApiQuery } from '#/core/requests';

export interface UserDocument {
  /** "SA" is the signed auction agreement. */
  document_type: string;
  document: string;
}

export const DOCUMENTS_KEY = ['document-viewer'];

const getUserDocumentsApi = async (): Promise<UserDocument[]> =>
  entriesWith(
    listOf(await fetchNext<UserDocument[]>(getBaseUrl(GET_USER_DOCUMENTS))),
    'document_type',
    'document',
  );

/** The first of the user's documents of one type, or null. */
export const useGetUserDocumentsQuery = (type: string) =>
  useApiQuery({
    queryKey: [...DOCUMENTS_KEY, type],
    queryFn: getUserDocumentsApi,
    select: documents => documents.find(({ document_type }) => document_type === type) ?? null,
    staleTime: Infinity,
  });
