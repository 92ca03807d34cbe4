import { DOCUMENT, Injectable, inject } from '@angular/core';
import { Capacitor } from '@capacitor/core';

@Injectable({ providedIn: 'root' })
export class HardwareBack {
  private readonly document = inject(DOCUMENT);

  /** From now on the handler alone answers the device's back button, in place of the toolkit. */
  install(handler: () => void): void {
    const answer = (event: Event) => {
      event.stopImmediatePropagation();
      handler();
    };
    this.document.addEventListener('backbutton', answer, { capture: true });
    if (Capacitor.isNativePlatform()) void passOnNativePresses();
  }
}

/** The native side sends the document event only while somebody listens to the plug-in. */
async function passOnNativePresses(): Promise<void> {
  const { App } = await import('@capacitor/app');
  await App.addListener('backButton', () => {});
}
