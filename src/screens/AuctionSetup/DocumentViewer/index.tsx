import { Box } from '#/components/kit';
import { Screen } from '#/components/Screen';
import { useParams } from '#/core/routes';
import { StoredPdf, useGetUserDocumentsQuery } from '#/features/auctionAccount';

const WIDEST_PAGE = 900;

/** One of the user's documents, chosen by its type. */
export function DocumentViewerScreen() {
  const { type } = useParams<'DocumentViewerScreen'>();
  const document = useGetUserDocumentsQuery(type);
  return (
    <Screen p="$0">
      <Box flex={1} w="$full" maxWidth={WIDEST_PAGE} alignSelf="center">
        <StoredPdf
          address={document.data?.document}
          isLoading={document.isFetching}
          hasFailed={document.isError}
          reload={document.refetch}
        />
      </Box>
    </Screen>
  );
}
