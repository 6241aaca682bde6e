import Pdf from 'react-native-pdf';
import { Loader } from '#/components/Loader';
import type { PdfViewProps } from './types';

/** The pages of a PDF, in the room that its parent gives. */
export function PdfView({ source, onError, onPressLink }: PdfViewProps) {
  return (
    <Pdf
      source={{ uri: source }}
      trustAllCerts={false}
      style={{ flex: 1, backgroundColor: 'white' }}
      renderActivityIndicator={() => <Loader />}
      onError={onError}
      onPressLink={onPressLink}
    />
  );
}
