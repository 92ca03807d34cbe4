interface Overlay extends HTMLElement {
  readonly backdropDismiss?: boolean;
  dismiss(data: undefined, role: 'backdrop'): Promise<boolean>;
}

/** The toolkit's Escape closes what came last; a notice must not keep it from the dialog beneath. */
export function closeUnderNotices(): void {
  document.addEventListener('keydown', ({ key }) => {
    if (key !== 'Escape') return;
    const kinds = 'ion-alert, ion-action-sheet, ion-loading, ion-modal, ion-popover, ion-toast';
    const shown = [...document.querySelectorAll<Overlay>(kinds)].filter(
      ({ classList }) => !classList.contains('overlay-hidden'),
    );
    if (!shown.at(-1)?.matches('ion-toast')) return;
    const dialog = shown.filter((overlay) => !overlay.matches('ion-toast')).at(-1);
    if (dialog?.backdropDismiss) void dialog.dismiss(undefined, 'backdrop');
  });
}
