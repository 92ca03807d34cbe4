/** Characters in a piece: more than a screenful at any text size, and quick to lay out. */
const PIECE = 8_000;

/**
 * Moves the nodes of a detached text into the page: the beginning at once, the rest piece by piece
 * while nothing else is to be done. Each piece is prepared before it is shown. Answers what stops it.
 */
export function insertInSteps(
  text: Element,
  target: Element,
  prepare: (piece: Element) => void,
  done: () => void,
): () => void {
  // A text wrapped whole in one element is taken apart inside a copy of the wrapper.
  for (let wrapper; (wrapper = wrapperIn(text)); text = wrapper) {
    const copy = wrapper.cloneNode() as Element;
    target.append(copy);
    target = copy;
  }
  let stop = () => {};
  const step = () => {
    const piece = takePiece(text);
    prepare(piece);
    target.append(piece);
    if (text.firstChild) stop = whenIdle(step);
    else done();
  };
  step();
  return () => stop();
}

function wrapperIn(text: Element): Element | undefined {
  const [only, ...others] = text.childNodes;
  return others.length === 0 && only instanceof Element && only.matches('div, section, article')
    ? only
    : undefined;
}

/** The browser lays a piece out only when it comes near the screen; until then its size is guessed. */
function takePiece(text: Element): Element {
  const piece = text.ownerDocument.createElement('div');
  piece.className = 'piece';
  let length = 0;
  while (text.firstChild && length < PIECE) {
    length += text.firstChild.textContent?.length ?? 0;
    piece.append(text.firstChild);
  }
  piece.style.setProperty('--length', String(length));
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
