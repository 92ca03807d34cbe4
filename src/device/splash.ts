import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';

/** Only an installed app has a splash screen. */
@Injectable({ providedIn: 'root' })
export class Splash {
  async hide(): Promise<void> {
    if (!Capacitor.isNativePlatform()) return;
    const { SplashScreen } = await import('@capacitor/splash-screen');
    await SplashScreen.hide();
  }
}
