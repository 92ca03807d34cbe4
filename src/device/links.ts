import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';

export type SystemAddress = `${'tel' | 'mailto' | 'geo' | 'maps'}:${string}`;

/** Hands an address to the system's dialler, mail program or map application. */
@Injectable({ providedIn: 'root' })
export class Links {
  /** Answers whether there is a program for it; a browser never tells. */
  async open(address: SystemAddress): Promise<boolean> {
    if (!Capacitor.isNativePlatform()) {
      window.open(address, '_self');
      return true;
    }
    const { AppLauncher } = await import('@capacitor/app-launcher');
    return (await AppLauncher.openUrl({ url: address })).completed;
  }
}
