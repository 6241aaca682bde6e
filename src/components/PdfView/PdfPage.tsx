import type { PDFPageProxy } from 'pdfjs-dist';
import { useEffect, useRef, useState } from 'react';
import { Box, Pressable } from '#/components/kit';

interface PdfPageProps {
  page: PDFPageProxy;
  onPressLink?: (address: string) => void;
}

interface PageLink {
  url: string;
  left: `${number}%`;
  top: `${number}%`;
  width: `${number}%`;
  height: `${number}%`;
}

/** One page in a browser, as wide as its parent. */
export function PdfPage({ page, onPressLink }: PdfPageProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [links, setLinks] = useState<PageLink[]>([]);

  useEffect(() => {
    const sheet = canvas.current!;
    // As many points as the screen has there: letters that are scaled afterwards lose their edges.
    const viewport = page.getViewport({ scale: (sheet.clientWidth * devicePixelRatio) / sizeOf(page).width });
    Object.assign(sheet, { width: viewport.width, height: viewport.height });
    const drawing = page.render({ canvas: sheet, viewport });
    // It fails only when it is cancelled.
    drawing.promise.catch(() => {});
    void linksOf(page).then(setLinks);
    return () => drawing.cancel();
  }, [page]);

  const { width, height } = sizeOf(page);
  return (
    <Box>
      {/* In a mirrored layout its letters would run the other way. */}
      <canvas
        ref={canvas}
        dir="ltr"
        style={{ width: '100%', aspectRatio: width / height, display: 'block' }}
      />
      {links.map(({ url, ...place }, index) => (
        <Pressable
          key={index}
          role="link"
          accessibilityLabel={url}
          position="absolute"
          {...place}
          onPress={() => onPressLink?.(url)}
        />
      ))}
    </Box>
  );
}

const sizeOf = (page: PDFPageProxy) => page.getViewport({ scale: 1 });

async function linksOf(page: PDFPageProxy): Promise<PageLink[]> {
  const viewport = sizeOf(page);
  const annotations = (await page.getAnnotations()) as { url?: string; rect: number[] }[];
  return annotations.flatMap(({ url, rect }) => {
    if (!url) return [];
    const [x1, y1, x2, y2] = viewport.convertToViewportRectangle(rect) as [number, number, number, number];
    const share = (length: number, whole: number) => `${(Math.abs(length) / whole) * 100}%` as const;
    return {
      url,
      left: share(Math.min(x1, x2), viewport.width),
      top: share(Math.min(y1, y2), viewport.height),
      width: share(x2 - x1, viewport.width),
      height: share(y2 - y1, viewport.height),
    };
  });
}
