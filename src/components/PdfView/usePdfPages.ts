import type { PDFPageProxy } from 'pdfjs-dist';
import { useEffect, useEffectEvent, useState } from 'react';

/** The pages of a document for a browser to draw; nothing until they are read. */
export function usePdfPages(source: string, onError?: (error: unknown) => void) {
  const [read, setRead] = useState<{ source: string; pages: PDFPageProxy[] }>();

  const reportFailure = useEffectEvent((error: unknown) => onError?.(error));
  useEffect(() => {
    const reader = openPdf(source);
    let isWanted = true;
    reader.then(
      ({ pages }) => isWanted && setRead({ source, pages }),
      (error: unknown) => {
        if (!isWanted) return;
        setRead({ source, pages: [] });
        reportFailure(error);
      },
    );
    return () => {
      isWanted = false;
      reader.then(({ close }) => close()).catch(() => {});
    };
  }, [source]);

  return read?.source === source ? read.pages : undefined;
}

async function openPdf(source: string) {
  const [{ getDocument }] = await Promise.all([
    // The reader's other build asks for the newest browsers.
    import('pdfjs-dist/legacy/build/pdf.mjs'),
    // Lets it do without a script of its own on the server.
    import('pdfjs-dist/legacy/build/pdf.worker.mjs'),
  ]);
  const task = getDocument({ url: source });
  const document = await task.promise;
  const numbers = Array.from({ length: document.numPages }, (_, index) => index + 1);
  const pages = await Promise.all(numbers.map(number => document.getPage(number)));
  return { pages, close: () => task.destroy() };
}
