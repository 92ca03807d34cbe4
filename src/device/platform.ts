import { DOCUMENT, Injectable, inject, signal } from '@angular/core';
import { Capacitor } from '@capacitor/core';

export type PlatformName = 'android' | 'ios' | 'web';

@Injectable({ providedIn: 'root' })
export class Platform {
  private readonly isReady = signal(false);
  readonly ready = this.isReady.asReadonly();

  constructor() {
    const document = inject(DOCUMENT);
    const announce = () => this.isReady.set(true);
    if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', announce, { once: true });
    else queueMicrotask(announce);
  }

  is(name: PlatformName): boolean {
    return Capacitor.getPlatform() === name;
  }
}
