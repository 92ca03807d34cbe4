/** What a line of text takes, with some air. */
const LINE = 40;

/**
 * Lays out the app above the phone's keyboard and brings the field typed in into sight. Some systems make
 * the window smaller; on others the keyboard lies over it, and only the visible part tells how high it is.
 */
export function makeRoomForKeyboard(): void {
  const view = window.visualViewport;
  const { documentElement: root } = document;
  let room = 0;
  /** How far down the user has tapped last. */
  let tapped = 0;
  document.addEventListener('pointerup', ({ clientY }) => (tapped = clientY), { capture: true });

  view?.addEventListener('resize', () => {
    const height = Math.round(view.height * view.scale);
    if (height === room) return;
    room = height;
    const covered = Math.max(0, root.clientHeight - height);
    root.style.setProperty('--keyboard', `${covered}px`);
    root.style.setProperty('--ion-safe-area-bottom', covered ? '0px' : null);
    // The system may have moved the whole page up to show the field.
    window.scrollTo(0, 0);
    const field = document.activeElement;
    if (field?.matches('input, textarea')) show(field);
  });

  function show(field: Element): void {
    const content = field.closest('ion-content');
    if (!content || field.clientHeight < content.clientHeight) {
      return field.scrollIntoView({ block: 'nearest' });
    }
    // Of a text longer than the screen, what matters is the line that was tapped.
    const hidden = tapped + LINE - content.getBoundingClientRect().bottom;
    if (hidden <= 0) return;
    tapped -= hidden;
    void content.scrollByPoint(0, hidden, 0);
  }
}
