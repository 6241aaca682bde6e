import { useEffect, useImperativeHandle, useRef } from 'react';
import { useSignatureFont } from '#/components/useSignatureFont';
import { STRIP_HEIGHT, stripWidth, type TypedSignatureProps } from './strip';

/** Sharp enough to be printed. */
const SCALE = 4;

/** A browser cannot take a picture of its page, so the name is a picture from the start. */
export function TypedSignature({ ref, name }: TypedSignatureProps) {
  const fontFamily = useSignatureFont() ?? 'cursive';
  const canvas = useRef<HTMLCanvasElement>(null);
  const width = stripWidth(name);
  useImperativeHandle(ref, () => ({ takePicture: async () => canvas.current!.toDataURL() }));

  useEffect(() => {
    const pen = canvas.current!.getContext('2d')!;
    pen.setTransform(SCALE, 0, 0, SCALE, 0, 0);
    pen.clearRect(0, 0, width, STRIP_HEIGHT);
    pen.font = `14px ${fontFamily}`;
    pen.textAlign = 'left';
    pen.textBaseline = 'middle';
    pen.fillText(name, 0, STRIP_HEIGHT / 2, width);
  }, [name, width, fontFamily]);

  return (
    <canvas
      ref={canvas}
      role="img"
      dir="ltr"
      aria-label={name}
      width={width * SCALE}
      height={STRIP_HEIGHT * SCALE}
      style={{ height: STRIP_HEIGHT, maxWidth: '100%', alignSelf: 'flex-start', objectFit: 'contain' }}
    />
  );
}
