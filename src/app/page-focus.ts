/** Where the focus stood last in each page. */
const places = new WeakMap<Element, HTMLElement>();

/**
 * Puts the focus where the user's eyes go: on the title of a page that opens, and after Back on what
 * led away from there. The toolkit's own way takes the rows it returns to out of the tab order.
 */
export function guideFocus(): void {
  document.addEventListener('focusin', (event) => {
    const [place] = event.composedPath();
    const page = (event.target as Element).closest('.ion-page');
    if (page) places.set(page, place as HTMLElement);
  });
  document.addEventListener('ionNavDidChange', moveFocus, { capture: true });
  // What covered the change of page has held the focus until now.
  document.addEventListener('ionDidClose', moveFocus);
  for (const kind of ['Loading', 'Alert', 'ActionSheet', 'Modal', 'Popover']) {
    // The toolkit first gives it back to where it was, which may be gone, or off for a moment still.
    document.addEventListener(`ion${kind}DidDismiss`, () => setTimeout(takeUpFocus, 50));
  }
}

function takeUpFocus(): void {
  if (document.activeElement !== document.body) return;
  const modals = [...document.querySelectorAll('ion-modal:not(.overlay-hidden) .ion-page')];
  if (modals.length) focusIn(modals.at(-1)!);
  else moveFocus();
}

function moveFocus(): void {
  const isCovered = document.querySelector('ion-split-pane[aria-hidden=true]');
  // A start is no change of page.
  if (isCovered || !navigator.userActivation.hasBeenActive) return;
  const page = [...document.querySelectorAll('ion-nav .ion-page:not(.ion-page-hidden)')]
    .filter((shown) => !shown.querySelector('ion-nav'))
    .at(-1);
  if (page && !page.contains(document.activeElement)) focusIn(page);
}

function focusIn(page: Element): void {
  const place = places.get(page);
  const title = page.querySelector<HTMLElement>('h1');
  if (title) title.tabIndex = -1;
  // A text field would bring up the phone's keyboard.
  const isRow = place?.isConnected && !place.matches('input, textarea');
  if (isRow) place.focus({ preventScroll: true });
  // A button may be off by now.
  if (!page.contains(document.activeElement)) title?.focus({ preventScroll: true });
}
