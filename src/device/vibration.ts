import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';

@Injectable({ providedIn: 'root' })
export class Vibration {
  /** A device that cannot vibrate stays still; nobody waits for the end. */
  vibrate(ms: number): void {
    if (Capacitor.isNativePlatform()) void vibrateNatively(ms);
    else if ('vibrate' in navigator) navigator.vibrate(ms);
  }
}

async function vibrateNatively(duration: number): Promise<void> {
  const { Haptics } = await import('@capacitor/haptics');
  await Haptics.vibrate({ duration });
}
