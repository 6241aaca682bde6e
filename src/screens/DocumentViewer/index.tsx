/*
 * Takes the document type from the route, queries that document and hands its address and loading
 * state to the PDF view.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { Box } from '#/components/kit';
import { StoredPdf, useGetUserDocumentsQuery } from '#/features/auctionAccount';

/** One of the user's documents, chosen by its type. */
export function DocumentViewerScreen() {
  // The route must be opened with params, since this destructuring throws without them.
  const { type } = useRoute<RouteProp<{ DocumentViewerScreen: { type: string } }>>().params;
  const document = useGetUserDocumentsQuery(type);
  return (
    <Box flex={1} bg="$white">
      <StoredPdf
        address={document.data?.document}
        isLoading={document.isFetching}
        hasFailed={document.isError}
        reload={document.refetch}
      />
    </Box>
  );
}
