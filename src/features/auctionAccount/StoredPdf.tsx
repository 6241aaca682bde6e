import { useState } from 'react';
import { Box, Center } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { PdfView } from '#/components/PdfView';
import { openOutside } from '#/core/links';
import { ExceptionContexts } from '#/core/reporting';

interface StoredPdfProps {
  /** Nothing while it is asked for, or when there is no such document. */
  address?: string;
  isLoading: boolean;
  hasFailed: boolean;
  /** Asks for the address again. */
  reload: () => unknown;
}

/** A document that the back end holds. Whatever fails on the way to its pages can be tried again. */
export function StoredPdf({ address, isLoading, hasFailed, reload }: StoredPdfProps) {
  const [isBroken, setBroken] = useState(false);

  const tryAgain = () => {
    setBroken(false);
    reload();
  };

  if (address && !isBroken) {
    return (
      <PdfView
        source={address}
        onError={() => setBroken(true)}
        onPressLink={link => void openOutside(link, ExceptionContexts.AUCTION_AGREEMENT_LINK)}
      />
    );
  }
  if (isLoading) {
    return (
      <Box flex={1}>
        <Loader />
      </Box>
    );
  }
  if (!hasFailed && !isBroken) return null;
  return (
    <Center flex={1}>
      <LoadFailure onRetry={tryAgain} />
    </Center>
  );
}
