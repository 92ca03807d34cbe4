import { Component, DestroyRef, inject, output, signal } from '@angular/core';
import { finalize, type Subscription } from 'rxjs';
import { mic } from 'ionicons/icons';
import { Speech } from '../device/speech';
import { IonButton, IonIcon } from './toolkit';

/** The microphone: a tap listens for one phrase, and the next stops. */
@Component({
  selector: 'voice-button',
  imports: [IonButton, IonIcon],
  template: `
    <ion-button
      fill="clear"
      aria-label="Speak"
      [color]="isListening() ? 'danger' : undefined"
      [attr.aria-pressed]="isListening()"
      (click)="listen()"
    >
      <ion-icon slot="icon-only" [icon]="icons.mic" aria-hidden="true" />
    </ion-button>
  `,
})
export class VoiceButton {
  protected readonly icons = { mic };
  readonly heard = output<string>();
  protected readonly isListening = signal(false);
  private phrase?: Subscription;
  private readonly speech = inject(Speech);

  constructor() {
    this.speech.requestPermission().catch(() => undefined);
    const leave = () => this.leave();
    document.addEventListener('ionNavWillChange', leave, { capture: true });
    inject(DestroyRef).onDestroy(() => {
      document.removeEventListener('ionNavWillChange', leave, { capture: true });
      leave();
    });
  }

  protected listen(): void {
    if (this.isListening()) return this.stop();
    this.phrase?.unsubscribe();
    this.isListening.set(true);
    this.phrase = this.speech
      .listen()
      // After a phrase or a silence it ends by itself.
      .pipe(finalize(() => this.isListening.set(false)))
      .subscribe({
        next: ([phrase]) => this.heard.emit(phrase),
        error: (reason: unknown) => console.warn(reason),
      });
  }

  /** What was said until now still arrives. */
  private stop(): void {
    this.isListening.set(false);
    void this.speech.stop();
  }

  /** Nothing that is said on another page belongs here. */
  private leave(): void {
    if (this.isListening()) this.stop();
    this.phrase?.unsubscribe();
  }
}
