import { decodePDFRawStream, PDFDocument, type PDFPage, PDFRawStream } from 'pdf-lib';

interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where each page of a PDF shows pictures, in points from its lower left corner. Knows upright pictures only. */
export async function picturesOf(document: Uint8Array | ArrayBuffer): Promise<Place[][]> {
  return (await PDFDocument.load(document)).getPages().map(picturesOn);
}

function picturesOn(page: PDFPage) {
  const places: Place[] = [];
  const outer: Place[] = [];
  let place: Place = { x: 0, y: 0, width: 1, height: 1 };
  for (const [, step] of drawingOf(page).matchAll(/(?<=^|\s)(q|Q|(?:[-\d.]+\s+){6}cm|\/\S+\s+Do)(?=\s|$)/g)) {
    if (step === 'q') outer.push(place);
    else if (step === 'Q') place = outer.pop()!;
    else if (step!.endsWith('Do')) places.push(place);
    else {
      const [width, , , height, x, y] = step!.split(/\s+/).map(Number) as [
        number,
        0,
        0,
        number,
        number,
        number,
      ];
      place = {
        x: place.x + x * place.width,
        y: place.y + y * place.height,
        width: place.width * width,
        height: place.height * height,
      };
    }
  }
  return places;
}

function drawingOf({ node, doc }: PDFPage) {
  const { Contents } = node.normalizedEntries();
  return (Contents?.asArray() ?? [])
    .map(part => doc.context.lookup(part))
    .map(part =>
      part instanceof PDFRawStream ? Buffer.from(decodePDFRawStream(part).decode()).toString('latin1') : '',
    )
    .join('\n');
}
