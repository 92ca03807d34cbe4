/** A modal, popover, alert, indicator or notice, as the toolkit keeps it. */
export interface Overlay extends HTMLElement {
  overlayIndex: number;
  /** Of an alert; one that asks nothing has one. */
  readonly buttons?: readonly unknown[];
  /** Until it begins to close. */
  presented: boolean;
  /** Of one that stands in a template: whether it is to show. */
  readonly isOpen?: boolean;
  readonly backdropDismiss?: boolean;
  dismiss(data?: unknown, role?: string): Promise<boolean>;
}
