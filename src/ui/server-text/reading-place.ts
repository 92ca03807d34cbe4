/** Steps down the screen in which a passage is looked for, past the space between two of them. */
const STEPS = [0, 12, 24, 36, 48, 72, 96];
const PASSAGES = 'p, h1, h2, h3, h4, h5, h6, li, dt, dd, blockquote, pre, th, td, table, header';

/**
 * Notes the passage at the top of the screen. The answer brings it back there after the text has
 * been set anew.
 */
export function readingPlace(content: HTMLIonContentElement): () => void {
  const { left, top, width } = content.getBoundingClientRect();
  const passage = STEPS.flatMap((below) =>
    document.elementsFromPoint(left + width / 2, top + 1 + below),
  )
    .map((element) => content.contains(element) && element.closest(PASSAGES))
    .find((element) => !!element);
  if (!passage) return () => {};
  const before = passage.getBoundingClientRect();
  const read = (top - before.top) / before.height;
  return () => {
    const after = passage.getBoundingClientRect();
    void content.scrollByPoint(0, after.top + read * after.height - top, 0);
  };
}
