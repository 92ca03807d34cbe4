import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';

/** Only an installed app has a status bar of its own. */
@Injectable({ providedIn: 'root' })
export class StatusBar {
  async useDefaultStyle(): Promise<void> {
    if (!Capacitor.isNativePlatform()) return;
    const plugin = await import('@capacitor/status-bar');
    await plugin.StatusBar.setStyle({ style: plugin.Style.Default });
  }
}
