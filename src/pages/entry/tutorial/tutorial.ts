import { Component, computed, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { AsyncStore } from '../../../providers/async-store';
import { Menus } from '../../../providers/menus';
import { ownStack } from '../../../providers/navigation';
import { TrialMessage } from '../../../providers/trial-message';
import { PlainIcon } from '../../../ui/plain-icon';
import type { Slide } from './slides';

/** The first screen after an installation: a few slides that are shown once. */
@Component({
  selector: 'page-tutorial',
  imports: [IonContent, PlainIcon],
  templateUrl: './tutorial.html',
  styleUrl: './tutorial.css',
})
export class TutorialPage {
  private readonly stack = ownStack();
  private readonly store = inject(AsyncStore);
  private readonly menus = inject(Menus);

  protected readonly msgdata = signal<string | undefined>(undefined);
  /** The slides after the first are fetched once that one stands: they bring the icons. */
  protected readonly slides = signal<readonly Slide[]>([]);
  protected readonly current = signal(0);
  protected readonly showSkip = computed(
    () => !this.current() || this.current() < this.slides().length,
  );

  constructor() {
    void inject(TrialMessage)
      .load()
      .then((text) => this.msgdata.set(text));
  }

  ionViewDidEnter(): void {
    this.menus.isOff.set(true);
    void import('./slides').then(({ slides }) => this.slides.set(slides), console.warn);
  }

  ionViewWillLeave(): void {
    this.menus.isOff.set(false);
  }

  /** The slide that lies nearest counts, so that the marks change as a swipe passes its middle. */
  protected follow({ scrollLeft, clientWidth }: Element): void {
    this.current.set(Math.round(scrollLeft / clientWidth));
  }

  protected async startApp(): Promise<void> {
    if (await this.stack.setRoot('LatestPage')) await this.store.set('hasSeenTutorial', 'true');
  }
}
