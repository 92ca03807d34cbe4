import type { Overlay } from '../providers/overlay';
import { DIALOGS, shown } from '../providers/overlays';

const KINDS = ['Modal', 'Popover', 'Alert', 'ActionSheet', 'Loading'];

/** From the moment in which they are announced, when none shows yet, until they begin to close. */
const openDialogs = () =>
  [...document.querySelectorAll<Overlay>(DIALOGS)].filter(({ presented }) => presented);

/** Tells a screen reader what each overlay is: a dialog that bears the name of its first heading. */
export function nameDialogs(): void {
  for (const kind of ['Modal', 'Popover']) {
    document.addEventListener(`ion${kind}WillPresent`, ({ target }) => {
      const overlay = target as HTMLElement;
      const dialog = overlay.shadowRoot?.querySelector('[role=dialog]') ?? overlay;
      const name = overlay.querySelector('h1, h2, ion-list-header')?.textContent.trim();
      dialog.setAttribute('role', 'dialog');
      dialog.setAttribute('aria-label', name || 'Choices');
      // The options of a select are radio buttons in their group; a list around them has no rows.
      for (const part of overlay.querySelectorAll('ion-select-popover :is(ion-list, ion-item)')) {
        part.role = 'none';
      }
    });
  }
  document.addEventListener('ionAlertWillPresent', ({ target }) => {
    const alert = (target as HTMLElement).querySelector('.alert-wrapper:not([aria-labelledby])');
    const message = alert?.getAttribute('aria-describedby');
    if (!message) return;
    // Without a heading its message is the name, and is read once.
    alert?.setAttribute('aria-labelledby', message);
    alert?.removeAttribute('aria-describedby');
  });
}

/** A screen reader reads what lies on top, not the page behind it. */
export function hidePagesBehind(): void {
  const hide = () =>
    document
      .querySelector('ion-split-pane')
      ?.setAttribute('aria-hidden', String(openDialogs().length > 0));
  for (const kind of KINDS) {
    document.addEventListener(`ion${kind}WillPresent`, hide);
    document.addEventListener(`ion${kind}WillDismiss`, hide);
  }
  // One that is taken away without a word must not leave them hidden.
  new MutationObserver(hide).observe(document.querySelector('ion-app')!, { childList: true });
}

/** The toolkit's Escape closes what came last; a notice must not keep it from the dialog beneath. */
export function closeUnderNotices(): void {
  document.addEventListener('keydown', ({ key }) => {
    if (key !== 'Escape') return;
    if (!shown(`${DIALOGS}, ion-toast`).at(-1)?.matches('ion-toast')) return;
    const dialog = openDialogs().at(-1);
    if (dialog?.backdropDismiss) void dialog.dismiss(undefined, 'backdrop');
  });
}
