/** Sets the number that opens a paragraph apart from its first words. */
export function setNumbers(piece: ParentNode): void {
  for (const paragraph of piece.querySelectorAll('p')) {
    const start = paragraph.firstChild;
    const number = start?.nodeType === Node.TEXT_NODE && /^\s*\d+\.(?=\s)/.exec(start.nodeValue!);
    if (!number) continue;
    (start as Text).splitText(number[0].length);
    const mark = paragraph.ownerDocument.createElement('span');
    mark.className = 'paragraph-number';
    mark.textContent = number[0];
    start.replaceWith(mark);
  }
}
