import Pdf from 'react-native-pdf';
import { Loader } from '#/components/Loader';
import type { PdfViewProps } from './types';
import { useFileOf } from './useFileOf';

/** The pages of a PDF, in the room that its parent gives. */
export function PdfView({ source, onError, onPressLink }: PdfViewProps) {
  const file = useFileOf(source, onError);
  if (!file) return <Loader />;
  return (
    <Pdf
      source={{ uri: file }}
      style={{ flex: 1, backgroundColor: 'white' }}
      renderActivityIndicator={() => <Loader />}
      onError={onError}
      onPressLink={onPressLink}
    />
  );
}
