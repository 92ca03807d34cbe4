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
    inject(DestroyRef).onDestroy(() => {
      left = true;
      animation?.destroy();
    });
    afterNextRender(() => {
      void import('lottie-web/build/player/lottie_light').then(({ default: player }) => {
        if (left) return;
        animation = player.loadAnimation({
          container: this.stage().nativeElement,
          path: this.src(),
          renderer: 'svg',
          loop: !this.once(),
        });
      });
    });
  }
}
