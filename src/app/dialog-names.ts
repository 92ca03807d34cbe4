/** Tells a screen reader what each overlay is: a dialog that bears the name of its first heading. */
export function nameDialogs(): void {
  for (const kind of ['Modal', 'Popover']) {
    document.addEventListener(`ion${kind}WillPresent`, ({ target }) => {
      const overlay = target as HTMLElement;
      const dialog = overlay.shadowRoot?.querySelector('[role=dialog]') ?? overlay;
      const name = overlay.querySelector('h1, h2, ion-list-header')?.textContent.trim();
      dialog.setAttribute('role', 'dialog');
      dialog.setAttribute('aria-label', name || 'Choices');
    });
  }
}
