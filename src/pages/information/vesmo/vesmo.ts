/*
 * Lays all pages of a magazine on top of one another and turns them by moving one index. The first
 * page has the highest z-index; pages before the current one are rotated away about their left
 * edge, which uncovers the next. Swipes and arrow keys both end in turn, which first asks the
 * current picture whether it is zoomed. Pages other than the current one are inert, so they take
 * neither focus nor pointer.
 */
import { Component, signal, viewChildren } from '@angular/core';
import { PageHeader } from '../../../ui/page-header';
import { Swipe } from '../../../ui/swipe';
import { IonContent } from '../../../ui/toolkit';
import { ZoomPanDirective } from '../../../ui/zoom-pan';

const PAGES = 9;

/** A magazine whose pages turn at a swipe or an arrow key. */
@Component({
  selector: 'page-vesmo',
  imports: [IonContent, PageHeader, Swipe, ZoomPanDirective],
  template: `
    <page-header title="Vesmo" home />
    <ion-content>
      <div
        id="flipbook"
        role="group"
        aria-label="Magazine"
        tabindex="0"
        [style.height.px]="height"
        (swiped)="turn($event)"
        (keydown.arrowRight)="turn(1)"
        (keydown.arrowLeft)="turn(-1)"
      >
        @for (picture of pictures; track picture) {
          <div
            [class]="$first || $last ? 'cover' : 'page'"
            [class.turned]="$index < current()"
            [style.z-index]="pictures.length - $index"
            [inert]="$index !== current()"
          >
            <img zoom-pan draggable="false" [src]="picture" [alt]="'Page ' + ($index + 1)" />
          </div>
        }
      </div>
    </ion-content>
  `,
  styles: `
    #flipbook {
      position: relative;
      width: 100%;
      margin: auto;
      overflow: hidden;
      perspective: 2400px;
    }
    .cover,
    .page {
      position: absolute;
      inset: 0;
      overflow: hidden;
      transform-origin: left;
      backface-visibility: hidden;
      transition: transform 600ms ease-in-out;
    }
    .turned {
      transform: rotateY(-180deg);
    }
    img {
      display: block;
      width: 100%;
      height: 100%;
    }
    @media (prefers-reduced-motion: reduce) {
      .cover,
      .page {
        transition: none;
      }
    }
  `,
})
export class VesmoPage {
  /**
   * Measured once, when the page is made; a later change of the window's size does not alter it.
   */
  protected readonly height = window.innerHeight - 50;
  /**
   * Counted from zero, so it runs from 0 to 8 for nine pages.
   */
  protected readonly current = signal(0);
  /**
   * File names count from one and are padded to four digits: index 0 gives 0001.jpg, index 8 gives
   * 0009.jpg.
   */
  protected readonly pictures = Array.from(
    { length: PAGES },
    (_, index) => `assets/imgs/${String(index + 1).padStart(4, '0')}.jpg`,
  );
  /**
   * In template order, so the directive at an index belongs to the picture at that index.
   */
  private readonly zooms = viewChildren(ZoomPanDirective);

  /** Within a zoomed picture a swipe moves the picture. */
  protected turn(step: 1 | -1): void {
    if (this.zooms()[this.current()].isZoomed()) return;
    // Stops at both covers: from page 0 a step of -1 gives max(0, -1) = 0, and from page 8 a step
    // of 1 gives min(8, 9) = 8.
    this.current.update((page) => Math.max(0, Math.min(PAGES - 1, page + step)));
  }
}
