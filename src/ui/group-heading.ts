import { Directive, effect, ElementRef, inject, input } from '@angular/core';

/** A row that opens and closes a group, and tells so. The toolkit passes no such word on to its button. */
@Directive({ selector: 'ion-item[expanded]' })
export class GroupHeading {
  readonly expanded = input.required<boolean>();

  constructor() {
    const item = inject<ElementRef<HTMLIonItemElement>>(ElementRef).nativeElement;
    const tell = (isExpanded: boolean) =>
      item.shadowRoot?.querySelector('button')?.setAttribute('aria-expanded', String(isExpanded));
    effect(() => {
      const isExpanded = this.expanded();
      void Promise.resolve(item.componentOnReady?.()).then(() => tell(isExpanded));
    });
  }
}
