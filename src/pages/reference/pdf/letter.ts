import type { TDocumentDefinitions } from 'pdfmake/interfaces';

export interface Letter {
  readonly from: string;
  readonly to: string;
  readonly text: string;
}

/** All but what the maker's font has: Latin, Greek and Cyrillic letters, and the usual signs. */
const FOREIGN =
  /[^\s\x20-\x7e\xa0-\u017f\u0386-\u03ce\u0400-\u0486\u0488-\u0513\u1ea0-\u1ef9\u2010\u2011\u2013-\u2015\u2018-\u201e\u2020-\u2022\u2026\u2030\u2039\u203a\u20ac\u20b9\u2116\u2122]/u;

/** The first letter that the PDF would leave out. */
export function unwritable({ from, to, text }: Letter): string | undefined {
  return FOREIGN.exec(from + to + text)?.[0];
}

/** "10:05:00 GMT+0530 (India Standard Time)"; a date's own words name the zone in the phone's language. */
function timeOfDay(now: Date): string {
  const parts = new Intl.DateTimeFormat('en', { timeZoneName: 'long' }).formatToParts(now);
  const zone = parts.find(({ type }) => type === 'timeZoneName')?.value;
  return `${now.toTimeString().split(' (')[0]} (${zone})`;
}

/** What the PDF maker is told to set; lengths are in points. */
function letterDescription({ from, to, text }: Letter): TDocumentDefinitions {
  return {
    content: [
      { text: 'REMINDER', style: 'header' },
      { text: timeOfDay(new Date()), alignment: 'right' },
      { text: 'From', style: 'subheader' },
      { text: from },
      { text: 'To', style: 'subheader' },
      { text: to },
      { text, style: 'story', margin: [0, 20, 0, 20] },
      { ul: ['Bacon', 'Rips', 'BBQ'] },
    ],
    styles: {
      header: { fontSize: 18, bold: true },
      subheader: { fontSize: 14, bold: true, margin: [0, 15, 0, 0] },
      story: { italics: true, alignment: 'center' },
    },
  };
}

/** The maker and its fonts are large, and fetched with the first letter. */
export async function makeLetter(letter: Letter): Promise<Uint8Array<ArrayBuffer>> {
  const [{ default: maker }, { default: fonts }] = await Promise.all([
    import('pdfmake/build/pdfmake'),
    import('pdfmake/build/vfs_fonts'),
  ]);
  maker.addVirtualFileSystem(fonts);
  return new Uint8Array(await maker.createPdf(letterDescription(letter)).getBuffer());
}
