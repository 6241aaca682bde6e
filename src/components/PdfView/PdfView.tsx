import { useEffect, useRef } from 'react';
import ReactNativeBlobUtil from 'react-native-blob-util';
import Pdf from 'react-native-pdf';
import { Loader } from '#/components/Loader';
import type { PdfViewProps } from './types';

const { unlink } = ReactNativeBlobUtil.fs;

/** The pages of a PDF, in the room that its parent gives. */
export function PdfView({ source, onError, onPressLink }: PdfViewProps) {
  const copy = useRef('');

  // The viewer keeps a copy of what it downloads. Nobody's papers may stay behind on the phone.
  useEffect(
    () => () => {
      if (copy.current) unlink(copy.current).catch(() => {});
    },
    [],
  );

  return (
    <Pdf
      source={{ uri: source }}
      trustAllCerts={false}
      style={{ flex: 1, backgroundColor: 'white' }}
      renderActivityIndicator={() => <Loader />}
      onLoadComplete={(_, path) => {
        if (/^https?:/.test(source)) copy.current = path;
      }}
      onError={onError}
      onPressLink={onPressLink}
    />
  );
}
