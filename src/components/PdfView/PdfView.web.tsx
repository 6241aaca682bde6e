import { Box, ScrollView } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { PdfPage } from './PdfPage';
import type { PdfViewProps } from './types';
import { usePdfPages } from './usePdfPages';

export function PdfView({ source, onError, onPressLink }: PdfViewProps) {
  const pages = usePdfPages(source, onError);
  return (
    <Box flex={1} bg="$white">
      <ScrollView flex={1}>
        {pages?.map(page => (
          <PdfPage key={page.pageNumber} page={page} onPressLink={onPressLink} />
        ))}
      </ScrollView>
      {pages ? null : <Loader />}
    </Box>
  );
}
