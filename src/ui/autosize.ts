import { afterNextRender, Directive, ElementRef, inject } from '@angular/core';

/** Lets a multi-line text field grow to the height of its text; kept for those that know it by name. */
@Directive({ selector: '[autosize]', host: { '(ionInput)': 'adjust()' } })
export class Autosize {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  constructor() {
    afterNextRender(() => setTimeout(() => this.adjust()));
  }

  protected adjust(): void {
    const field = this.host.querySelector('textarea');
    if (!field) return;
    field.style.overflow = 'hidden';
    field.style.height = 'auto';
    field.style.height = `${field.scrollHeight}px`;
  }
}
