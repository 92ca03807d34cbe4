import { Component, inject, output, signal } from '@angular/core';
import { finalize } from 'rxjs';
import { mic } from 'ionicons/icons';
import { Speech } from '../device/speech';
import { IonButton, IonIcon } from './toolkit';

/** The microphone: one tap listens, the next stops. Hands on the first phrase recognised. */
@Component({
  selector: 'voice-button',
  imports: [IonButton, IonIcon],
  template: `
    <ion-button
      fill="clear"
      aria-label="Speak"
      [color]="isHearing() ? 'danger' : undefined"
      [attr.aria-pressed]="isHearing()"
      (click)="listen()"
    >
      <ion-icon slot="icon-only" [icon]="icons.mic" aria-hidden="true" />
    </ion-button>
  `,
})
export class VoiceButton {
  protected readonly icons = { mic };
  readonly heard = output<string>();
  /** Whether the microphone is on, which it leaves by itself after a phrase or a silence. */
  protected readonly isHearing = signal(false);
  private isListening = false;
  private readonly speech = inject(Speech);

  constructor() {
    this.speech.requestPermission().catch(() => undefined);
  }

  protected listen(): void {
    this.isListening = !this.isListening;
    this.isHearing.set(this.isListening);
    if (!this.isListening) {
      void this.speech.stop();
      return;
    }
    this.speech
      .listen()
      .pipe(finalize(() => this.isHearing.set(false)))
      .subscribe({
        next: ([phrase]) => this.heard.emit(phrase),
        error: (reason: unknown) => console.warn(reason),
      });
  }
}
