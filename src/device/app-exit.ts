import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';

@Injectable({ providedIn: 'root' })
export class AppExit {
  /** A browser closes only windows that a script opened; any other stays as it is. */
  async exit(): Promise<void> {
    if (!Capacitor.isNativePlatform()) return window.close();
    const { App } = await import('@capacitor/app');
    await App.exitApp();
  }
}
