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
