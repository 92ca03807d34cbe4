/** Enough text for a first screenful at any text size. */
const FIRST_STEP = 8_000;
const LATER_STEP = 30_000;

/**
 * Moves the nodes of a detached text into the page: the beginning at once, the rest piece by piece
 * while nothing else is to be done. Each piece is prepared before it is shown. Answers what stops it.
 */
export function insertInSteps(
  text: Element,
  target: Element,
  prepare: (piece: DocumentFragment) => void,
  done: () => void,
): () => void {
  // A text wrapped whole in one element is taken apart inside a copy of the wrapper.
  while (text.childNodes.length === 1 && text.firstElementChild?.childElementCount) {
    text = text.firstElementChild;
    const wrapper = text.cloneNode() as Element;
    target.append(wrapper);
    target = wrapper;
  }
  let stop = () => {};
  const step = (size: number) => {
    const piece = takePiece(text, size);
    prepare(piece);
    target.append(piece);
    if (text.firstChild) stop = whenIdle(() => step(LATER_STEP));
    else done();
  };
  step(FIRST_STEP);
  return () => stop();
}

function takePiece(text: Element, size: number): DocumentFragment {
  const piece = text.ownerDocument.createDocumentFragment();
  for (let length = 0; text.firstChild && length < size;) {
    length += text.firstChild.textContent?.length ?? 0;
    piece.append(text.firstChild);
  }
  return piece;
}

function whenIdle(work: () => void): () => void {
  if ('requestIdleCallback' in window) {
    const id = requestIdleCallback(work, { timeout: 200 });
    return () => cancelIdleCallback(id);
  }
  const id = setTimeout(work, 16);
  return () => clearTimeout(id);
}
