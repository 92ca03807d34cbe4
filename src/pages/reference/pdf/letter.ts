import type { TDocumentDefinitions } from 'pdfmake/interfaces';

export interface Letter {
  readonly from: string;
  readonly to: string;
  readonly text: string;
}

/** What the PDF maker is told to set; lengths are in points. */
function letterDescription({ from, to, text }: Letter): TDocumentDefinitions {
  return {
    content: [
      { text: 'REMINDER', style: 'header' },
      // A date's own words for its time: "10:05:00 GMT+0530 (India Standard Time)".
      { text: new Date().toTimeString(), alignment: 'right' },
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
