/*
 * Answers the app's version and package name, from the installed app on a device and from
 * package.json elsewhere.
 */
import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';
import { name, version } from '../../package.json';

@Injectable({ providedIn: 'root' })
export class AppVersion {
  async number(): Promise<string> {
    return Capacitor.isNativePlatform() ? (await nativeInfo()).version : version;
  }

  async packageName(): Promise<string> {
    return Capacitor.isNativePlatform() ? (await nativeInfo()).id : name;
  }
}

async function nativeInfo() {
  // Imported on demand, so a browser never loads the plug-in for this.
  const { App } = await import('@capacitor/app');
  return App.getInfo();
}
