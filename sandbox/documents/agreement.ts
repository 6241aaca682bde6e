/*
 * Draws the auction agreement as a PDF and returns its bytes. The clauses are split over two pages
 * by a fixed cut, and each page is filled from the top down by a running height `y`.
 * `drawParagraph` wraps a clause and hands back the height at which the next one can go on. The
 * signature line, and the name if there is one, come last and sit at fixed coordinates on the
 * final page.
 */
import { PDFDocument, type PDFFont, type PDFPage, PDFString, rgb, StandardFonts } from 'pdf-lib';

const MARGIN = 64;
const INK = rgb(0.13, 0.15, 0.19);

/** Where the app stamps signatures: points from the lower left corner of the last page. */
const SIGNATURE = { x: 100, y: 170, width: 220 };

const CLAUSES: [title: string, text: string][] = [
  [
    '1. Who may bid',
    'Auctions are open to licensed car dealers of the United Arab Emirates whose account has been verified. The account holder answers for every bid that is placed through the account, also by employees.',
  ],
  [
    '2. Security deposit',
    'Before the first bid the bidder pays a refundable security deposit. The deposit sets the highest single bid and the total value of cars that may be held at one time. It is returned within ten working days after the account is closed and all cars are paid for.',
  ],
  [
    '3. Bids',
    'A bid is binding. It cannot be withdrawn, and it ends only when a higher one is placed. A bid in the last minutes extends the auction, so that others can answer it.',
  ],
  [
    '4. Inspection report',
    'Each car is sold with the report of its inspection. The report describes the car on the day of inspection and is no warranty. The bidder may ask for a viewing before the auction ends.',
  ],
  [
    '5. Winning and paying',
    'The winner pays the full amount, the administration fee and the chosen services within two working days. Ownership passes to the winner with the transfer at the traffic department.',
  ],
  [
    '6. Negotiation',
    'When the highest bid does not reach the expectation of the seller, both may negotiate for one working day. An accepted amount binds both in the same way as a won auction.',
  ],
  [
    '7. Defaults',
    'When a won car is not paid for in time, the sale may be cancelled and the deposit kept in part or in full. Repeated defaults close the account.',
  ],
  [
    '8. Changes and law',
    'Changes to this agreement are announced in the app and must be signed before the next bid. The laws of the Emirate of Dubai apply.',
  ],
];

/** The auction agreement: two pages, with a line to sign on at the end of the last one. */
export async function agreementPdf(version: string, signedBy = '') {
  const pdf = await PDFDocument.create();
  pdf.setTitle(`Auction agreement ${version}`);
  // The order of this list is the order of the names on the left: body text, titles, handwriting.
  const [text, bold, hand] = await Promise.all(
    [StandardFonts.Helvetica, StandardFonts.HelveticaBold, StandardFonts.TimesRomanItalic].map(font =>
      pdf.embedFont(font),
    ),
  );
  // Nothing here breaks a page by itself: a longer clause simply runs further down, towards the
  // signature or the page number. Whoever adds text has to check this cut, and the fixed "/ 2"
  // below if the number of pages changes.
  const pages = [CLAUSES.slice(0, 5), CLAUSES.slice(5)].map((clauses, i) => {
    const page = pdf.addPage([595, 842]);
    // PDF heights count from the lower edge, so writing downwards means subtracting. The page is
    // A4 in points, and the text begins at 842 - 64 = 778.
    let y = 842 - MARGIN;
    if (i === 0) {
      page.drawText('Auction agreement', { x: MARGIN, y: y - 16, size: 24, font: bold!, color: INK });
      page.drawText(`Version ${version}`, { x: MARGIN, y: y - 38, size: 10, font: text!, color: INK });
      drawLink(page, text!, 'Auctions in short', 'https://sellvane.example/auctions/', y - 38);
      y -= 76;
    }
    for (const [title, content] of clauses) {
      page.drawText(title, { x: MARGIN, y, size: 12, font: bold!, color: INK });
      // With a title at 702, the text starts at 684. Three lines stand at 684, 669 and 654, the
      // paragraph returns 639, and the next title goes to 619.
      y = drawParagraph(page, text!, content, y - 18) - 20;
    }
    page.drawText(`${i + 1} / 2`, { x: 595 - MARGIN - 20, y: 36, size: 9, font: text!, color: INK });
    return page;
  });
  const last = pages[pages.length - 1]!;
  const { x, y, width } = SIGNATURE;
  last.drawLine({ start: { x, y }, end: { x: x + width, y }, thickness: 0.8, color: INK });
  last.drawText('Signature of the bidder', { x, y: y - 14, size: 9, font: text!, color: INK });
  // the built-in fonts know Latin letters only
  const name = signedBy.replace(/[^\x20-\xff]/g, '').trim();
  // A name written wholly in Arabic is empty by now, and the line stays unsigned.
  if (name) last.drawText(name, { x: x + 8, y: y + 10, size: 24, font: hand!, color: rgb(0.1, 0.2, 0.55) });
  return pdf.save();
}

/** A link at the right edge of the text. */
function drawLink(page: PDFPage, font: PDFFont, text: string, address: string, y: number) {
  const size = 10;
  const end = 595 - MARGIN;
  const x = end - font.widthOfTextAtSize(text, size);
  page.drawText(text, { x, y, size, font, color: rgb(0.07, 0.44, 0.93) });
  // Drawn text cannot be clicked, so an annotation is laid over it. `Rect` holds the lower left
  // and upper right corners, with a little room around the letters, and the zero border keeps
  // viewers from framing it. The address needs `PDFString`, because `obj` turns a plain string
  // into a PDF name.
  const link = page.doc.context.obj({
    Type: 'Annot',
    Subtype: 'Link',
    Rect: [x, y - 4, end, y + size + 2],
    Border: [0, 0, 0],
    A: { Type: 'Action', S: 'URI', URI: PDFString.of(address) },
  });
  page.node.addAnnot(page.doc.context.register(link));
}

/** Draws the text in lines that fit the page; returns the height below the last one. */
function drawParagraph(page: PDFPage, font: PDFFont, text: string, top: number) {
  const size = 10.5;
  let y = top;
  let line = '';
  const flush = () => {
    page.drawText(line, { x: MARGIN, y, size, font, color: INK });
    y -= 15;
  };
  for (const word of text.split(' ')) {
    const longer = line ? `${line} ${word}` : word;
    // The room between the margins is 595 - 128 = 467 points. Words are never split, so one wider
    // than that would run past the margin.
    if (font.widthOfTextAtSize(longer, size) <= 595 - 2 * MARGIN) line = longer;
    else {
      flush();
      line = word;
    }
  }
  // The loop draws a line only when the next word no longer fits, so the last line is still
  // waiting here.
  flush();
  return y;
}
