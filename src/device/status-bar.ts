import { Injectable } from '@angular/core';
import { Capacitor, SystemBars, SystemBarsStyle, SystemBarType } from '@capacitor/core';

/** Only an installed app has bars of the system; their icons are light from its start. */
@Injectable({ providedIn: 'root' })
export class StatusBar {
  /** The clock stays light on the header; Android's navigation buttons lie on the page and follow it. */
  async useDefaultStyle(): Promise<void> {
    if (Capacitor.getPlatform() !== 'android') return;
    const followPage = () =>
      void SystemBars.setStyle({
        bar: SystemBarType.NavigationBar,
        style: SystemBarsStyle.Default,
      });
    matchMedia('(prefers-color-scheme: dark)').addEventListener('change', followPage);
    followPage();
  }
}
