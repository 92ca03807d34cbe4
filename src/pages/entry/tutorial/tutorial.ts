import { Component, computed, inject, signal } from '@angular/core';
import { arrowForward } from 'ionicons/icons';
import { AsyncStore } from '../../../providers/async-store';
import { Menus } from '../../../providers/menus';
import { ownStack } from '../../../providers/navigation';
import { TrialMessage } from '../../../providers/trial-message';
import {
  IonButton,
  IonButtons,
  IonContent,
  IonHeader,
  IonIcon,
  IonToolbar,
} from '../../../ui/toolkit';
import { slides } from './slides';

/** The first screen after an installation: a few slides that are shown once. */
@Component({
  selector: 'page-tutorial',
  imports: [IonButton, IonButtons, IonContent, IonHeader, IonIcon, IonToolbar],
  templateUrl: './tutorial.html',
  styleUrl: './tutorial.css',
})
export class TutorialPage {
  protected readonly icons = { arrowForward };
  private readonly stack = ownStack();
  private readonly store = inject(AsyncStore);
  private readonly menus = inject(Menus);

  protected readonly slides = slides;
  protected readonly msgdata = signal<string | undefined>(undefined);
  /** The slides after the first are drawn once that one stands. */
  protected readonly isShown = signal(false);
  protected readonly current = signal(0);
  protected readonly showSkip = computed(() => this.current() < slides.length);

  constructor() {
    void inject(TrialMessage)
      .load()
      .then((text) => this.msgdata.set(text));
  }

  ionViewDidEnter(): void {
    this.menus.isOff.set(true);
    this.isShown.set(true);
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
