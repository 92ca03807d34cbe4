import { Injectable, signal } from '@angular/core';
import { Capacitor } from '@capacitor/core';

export type PlatformName = 'android' | 'ios' | 'web';

@Injectable({ providedIn: 'root' })
export class Platform {
  private readonly isReady = signal(false);
  readonly ready = this.isReady.asReadonly();

  constructor() {
    // Whoever creates the platform port first finishes its own set-up.
    queueMicrotask(() => this.isReady.set(true));
  }

  is(name: PlatformName): boolean {
    return Capacitor.getPlatform() === name;
  }
}
