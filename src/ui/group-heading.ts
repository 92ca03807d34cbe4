import { Directive, effect, ElementRef, inject, input } from '@angular/core';

/** A row that opens and closes a group, and tells so. The toolkit passes no such word on to its button. */
@Directive({ selector: 'ion-item[expanded]' })
export class GroupHeading {
  readonly expanded = input(false);

  constructor() {
    const item = inject<ElementRef<HTMLIonItemElement>>(ElementRef).nativeElement;
    const tell = () => {
      const isExpanded = String(this.expanded());
      item.shadowRoot?.querySelector('button')?.setAttribute('aria-expanded', isExpanded);
    };
    effect(tell);
    // The toolkit draws the button later.
    if (item.shadowRoot) new MutationObserver(tell).observe(item.shadowRoot, { childList: true });
  }
}
