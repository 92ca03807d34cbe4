import { Directive, effect, ElementRef, inject, input } from '@angular/core';

const drawings = new Map<string, Element>();

/** An icon for rows, which come in hundreds: the drawing that `ion-icon` shows, without its costs. */
@Directive({ selector: 'i[icon]', host: { class: 'plain-icon', 'aria-hidden': 'true' } })
export class PlainIcon {
  readonly icon = input.required<string>();

  constructor() {
    const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    effect(() => host.replaceChildren(drawingOf(this.icon()).cloneNode(true)));
  }
}

/** The toolkit's icons are SVG texts behind the head of a data address. */
function drawingOf(icon: string): Element {
  const known = drawings.get(icon);
  if (known) return known;
  const text = icon.slice(icon.indexOf(',') + 1);
  const drawing = new DOMParser().parseFromString(text, 'image/svg+xml').documentElement;
  drawings.set(icon, drawing);
  return drawing;
}
