import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';

const COOKIE = 'device_id';
const LONGEST_AGE = 400 * 24 * 60 * 60;

@Injectable({ providedIn: 'root' })
export class DeviceId {
  async get(): Promise<string> {
    if (!Capacitor.isNativePlatform()) return browserId();
    const { Device } = await import('@capacitor/device');
    return (await Device.getId()).identifier;
  }
}

/** A cookie, because sign-in and sign-out wipe the local storage; each read renews it. */
function browserId(): string {
  const stored = new RegExp(`(?:^|; )${COOKIE}=([^;]+)`).exec(document.cookie)?.[1];
  const id = stored ?? crypto.randomUUID();
  document.cookie = `${COOKIE}=${id}; path=/; max-age=${LONGEST_AGE}; samesite=strict`;
  return id;
}
