/** Characters in a piece: more than a screenful at any text size, and quick to lay out. */
const PIECE = 8_000;
const WRAPPERS = 'div, section, article, center';
/** After these a text may be parted without a visible break. */
const ENDS =
  'address, blockquote, br, center, div, dl, h1, h2, h3, h4, h5, h6, hr, ol, p, pre, section, table, ul';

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
  const pieces = piecesOf(text, target);
  let stop = () => {};
  const step = () => {
    const { value, done: isEmpty } = pieces.next();
    if (isEmpty) return done();
    prepare(value.piece);
    value.target.append(value.piece);
    stop = whenIdle(step);
  };
  step();
  return () => stop();
}

interface Step {
  readonly piece: Element;
  readonly target: Element;
}

/** Takes the text apart; what wraps a long part of it goes into the page first, as an empty copy. */
function* piecesOf(text: Element, target: Element): Generator<Step, void> {
  while (text.firstChild) {
    const piece = takePiece(text);
    if (piece.firstChild) yield { piece, target };
    const wrapper = text.firstChild;
    if (!isLongWrapper(wrapper)) continue;
    const copy = wrapper.cloneNode() as Element;
    target.append(copy);
    yield* piecesOf(wrapper, copy);
    wrapper.remove();
  }
}

/** The browser lays a piece out only when it comes near the screen; until then its size is guessed. */
function takePiece(text: Element): Element {
  const piece = text.ownerDocument.createElement('div');
  piece.className = 'piece';
  let length = 0;
  let canEnd = false;
  while (text.firstChild && !(canEnd && length >= PIECE) && !isLongWrapper(text.firstChild)) {
    const next = text.firstChild;
    length += next.textContent?.length ?? 0;
    canEnd = next instanceof Element && next.matches(ENDS);
    piece.append(next);
  }
  piece.style.setProperty('--length', String(length));
  return piece;
}

function isLongWrapper(node: Node | null): node is Element {
  return node instanceof Element && node.matches(WRAPPERS) && node.textContent.length > PIECE;
}

function whenIdle(work: () => void): () => void {
  if ('requestIdleCallback' in window) {
    const id = requestIdleCallback(work, { timeout: 200 });
    return () => cancelIdleCallback(id);
  }
  const id = setTimeout(work, 16);
  return () => clearTimeout(id);
}
