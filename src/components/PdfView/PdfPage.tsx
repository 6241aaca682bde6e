import type { PDFPageProxy } from 'pdfjs-dist';
import { useEffect, useRef, useState } from 'react';
import { Box, Pressable } from '#/components/kit';

/** Sharp on the usual screens, in pixels. */
const DRAWN_WIDTH = 1400;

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
    const drawing = page.render({ canvas: canvas.current, viewport: viewportOf(page) });
    // It fails only when it is cancelled.
    drawing.promise.catch(() => {});
    void linksOf(page).then(setLinks);
    return () => drawing.cancel();
  }, [page]);

  const { width, height } = viewportOf(page);
  return (
    <Box>
      <canvas ref={canvas} width={width} height={height} style={{ width: '100%', display: 'block' }} />
      {links.map(({ url, ...place }, index) => (
        <Pressable
          key={index}
          accessibilityRole="link"
          accessibilityLabel={url}
          position="absolute"
          {...place}
          onPress={() => onPressLink?.(url)}
        />
      ))}
    </Box>
  );
}

const viewportOf = (page: PDFPageProxy) =>
  page.getViewport({ scale: DRAWN_WIDTH / page.getViewport({ scale: 1 }).width });

async function linksOf(page: PDFPageProxy): Promise<PageLink[]> {
  const viewport = viewportOf(page);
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
