import {
  Component,
  DestroyRef,
  ElementRef,
  inject,
  input,
  viewChild,
  afterNextRender,
  booleanAttribute,
} from '@angular/core';
import type { AnimationItem } from 'lottie-web';

/** How long a screen may take before it is seen to load, in milliseconds. */
const WAIT = 200;

/** The looping animation shown while a screen loads. Its player is fetched when first needed. */
@Component({
  selector: 'animated-loader',
  template: `<div
    #stage
    role="img"
    [attr.aria-label]="label()"
    [style.width.px]="size()"
    [style.height.px]="size()"
  ></div>`,
  styles: `
    :host {
      display: flex;
      justify-content: center;
      align-items: center;
      min-height: 60%;
    }
    div {
      max-width: 80vw;
    }
  `,
})
export class AnimatedLoader {
  readonly src = input.required<string>();
  readonly size = input(200);
  readonly label = input('Loading');
  readonly once = input(false, { transform: booleanAttribute });
  private readonly stage = viewChild.required<ElementRef<HTMLElement>>('stage');

  constructor() {
    let animation: AnimationItem | undefined;
    let left = false;
    let start: ReturnType<typeof setTimeout>;
    inject(DestroyRef).onDestroy(() => {
      left = true;
      clearTimeout(start);
      animation?.destroy();
    });
    const play = async () => {
      const { default: player } = await import('lottie-web/build/player/lottie_light');
      if (left) return;
      animation = player.loadAnimation({
        container: this.stage().nativeElement,
        path: this.src(),
        renderer: 'svg',
        loop: !this.once(),
      });
    };
    // An answer that comes at once leaves nothing to show, and without a network there is no player.
    afterNextRender(() => (start = setTimeout(() => void play().catch(console.warn), WAIT)));
  }
}
