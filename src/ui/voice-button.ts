import { Component, inject, output, signal } from '@angular/core';
import { IonButton, IonIcon } from './toolkit';
import { Speech } from '../device/speech';

/** The microphone: one tap listens, the next stops. Hands on the first phrase recognised. */
@Component({
  selector: 'voice-button',
  imports: [IonButton, IonIcon],
  template: `
    <ion-button
      fill="clear"
      aria-label="Speak"
      [attr.aria-pressed]="isListening()"
      (click)="listen()"
    >
      <ion-icon slot="icon-only" name="mic" />
    </ion-button>
  `,
})
export class VoiceButton {
  readonly heard = output<string>();
  protected readonly isListening = signal(false);
  private readonly speech = inject(Speech);

  constructor() {
    this.speech.requestPermission().catch(() => undefined);
  }

  protected listen(): void {
    const wasListening = this.isListening();
    this.isListening.set(!wasListening);
    if (wasListening) {
      void this.speech.stop();
      return;
    }
    this.speech.listen().subscribe({
      next: ([phrase]) => this.heard.emit(phrase),
      error: (reason: unknown) => console.warn(reason),
    });
  }
}
