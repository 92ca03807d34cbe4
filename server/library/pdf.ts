/**
 * Sets paragraphs as a PDF without the help of a library. `writePdf` breaks them into lines, cuts
 * the lines into columns and the columns into pages, and `assemble` wraps the finished pages in
 * numbered objects with a table of their offsets. Text is brought down to one byte a character
 * before it is measured, which later lets string lengths serve as byte offsets.
 */
export interface Paragraph {
  readonly text: string;
  readonly bold?: boolean;
}

/**
 * In points, like the type sizes below.
 */
const page = { width: 595, height: 842, margin: 56, gutter: 24 };
const leading = 1.35;

/** Widths of Times-Roman from the blank to the tilde, in thousandths of the type size. */
const widths = (
  '250 333 408 500 500 833 778 180 333 333 500 564 250 333 250 278 500 500 500 500 500 500 500 500 500 500 278 278 564 564 ' +
  '564 444 921 722 667 667 722 611 556 722 722 333 389 722 611 889 722 722 556 722 667 556 611 722 722 944 722 722 611 333 ' +
  '278 333 469 500 333 444 500 444 500 444 333 500 500 278 278 500 278 778 500 500 500 500 333 389 278 500 500 722 500 500 ' +
  '444 480 200 480 541'
)
  .split(' ')
  .map(Number);
/** The bold face runs a little wider. */
const boldness = 1.07;

/** The typographic signs of our texts in the encoding of the PDF's fonts. */
const signs: Readonly<Record<string, string>> = {
  '–': '\x96',
  '’': '\x92',
  '‘': '\x91',
  '“': '\x93',
  '”': '\x94',
};

interface Line {
  readonly text: string;
  readonly bold: boolean;
}

/** Sets paragraphs on A4 pages in one or two columns. */
export function writePdf(paragraphs: readonly Paragraph[], columns: 1 | 2): Uint8Array {
  const size = columns === 1 ? 11.5 : 9.5;
  // One column is 595 - 112 = 483 wide; two are (483 - 24) / 2 = 229.5 each. With their type sizes
  // they hold 47 and 56 lines.
  const columnWidth = (page.width - 2 * page.margin - (columns - 1) * page.gutter) / columns;
  const linesInColumn = Math.floor((page.height - 2 * page.margin) / (size * leading));
  // The width is given in multiples of the type size, the unit of `widthOf`. A blank line follows
  // each paragraph and counts towards the column.
  const lines = paragraphs.flatMap((paragraph) => [
    ...broken(paragraph, columnWidth / size),
    { text: '', bold: false },
  ]);
  const filled = chunks(lines, linesInColumn);
  const pages = chunks(filled, columns).map((onPage) =>
    onPage
      .map((column, index) =>
        columnText(column, size, page.margin + index * (columnWidth + page.gutter)),
      )
      .join('\n'),
  );
  return assemble(pages);
}

function broken({ text, bold = false }: Paragraph, width: number): readonly Line[] {
  const lines: Line[] = [];
  let line = '';
  for (const word of encoded(text).split(/\s+/)) {
    const longer = line ? `${line} ${word}` : word;
    // The check for an empty `line` keeps a word wider than the column from pushing a blank line
    // first; such a word is not split.
    if (line && widthOf(longer) * (bold ? boldness : 1) > width) {
      lines.push({ text: line, bold });
      line = word;
    } else {
      line = longer;
    }
  }
  // The last line is added even if empty, so a paragraph without text still takes up a line.
  return [...lines, { text: line, bold }];
}

/**
 * Unknown blanks become a space and other unknown characters a question mark, so nothing above one
 * byte is left.
 */
const encoded = (text: string) =>
  text.replace(/[^\x20-\x7e\xa0-\xff]/g, (sign) => signs[sign] ?? (/\s/.test(sign) ? ' ' : '?'));

function widthOf(text: string): number {
  let width = 0;
  // The table starts at the blank, code 32, so "A", code 65, is entry 33, 722. Accented letters
  // and the mapped signs lie beyond its end and count as 500.
  for (let at = 0; at < text.length; at++) width += widths[text.charCodeAt(at) - 32] ?? 500;
  return width / 1000;
}

function columnText(lines: readonly Line[], size: number, left: number): string {
  const top = page.height - page.margin - size;
  // Brackets and backslashes have a meaning inside a PDF string, so they are escaped. Each line
  // names its font, and `T*` moves down by the leading set with `TL`.
  const shown = lines.map(
    ({ text, bold }) =>
      `/${bold ? 'B' : 'R'} ${size} Tf (${text.replace(/[\\()]/g, '\\$&')}) Tj T*`,
  );
  return `BT ${(size * leading).toFixed(2)} TL ${left} ${top} Td\n${shown.join('\n')}\nET`;
}

function assemble(pages: readonly string[]): Uint8Array {
  // Objects 1 to 4 are the catalogue, the page tree and the two fonts. Each page then takes two
  // numbers, itself and its content: the second page is 7 and its content 8. The order of
  // `objects` must agree with this.
  const firstPage = 5;
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  const kids = pages.map((_, index) => `${firstPage + 2 * index} 0 R`).join(' ');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${kids}] /Count ${pages.length} /MediaBox [0 0 ${page.width} ${page.height}] >>`,
    font('Times-Roman'),
    font('Times-Bold'),
    ...pages.flatMap((content, index) => [
      `<< /Type /Page /Parent 2 0 R /Resources << /Font << /R 3 0 R /B 4 0 R >> >> /Contents ${firstPage + 2 * index + 1} 0 R >>`,
      `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    ]),
  ];
  let file = '%PDF-1.4\n';
  const starts = objects.map((object, index) => {
    const start = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    // An entry of this table has to be exactly 20 bytes long, hence the padding and the blank
    // before the line break.
    return `${String(start).padStart(10, '0')} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${starts.join('')}`;
  // `file` does not yet hold the table here, so its length is the offset at which the table
  // starts.
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file + table + trailer, 'latin1');
}

function chunks<T>(items: readonly T[], size: number): readonly (readonly T[])[] {
  return Array.from({ length: Math.ceil(items.length / size) }, (_, index) =>
    items.slice(index * size, (index + 1) * size),
  );
}
