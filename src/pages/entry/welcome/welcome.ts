import { Component, effect, inject } from '@angular/core';
import { Platform } from '../../../device/platform';
import { Splash } from '../../../device/splash';
import { IonContent } from '../../../ui/toolkit';

/**
 * A greeting that fills the screen and lets the system's splash screen go. Nothing leads here; it is
 * kept for those that know it by name.
 */
@Component({
  selector: 'page-welcome',
  imports: [IonContent],
  template: `
    <ion-content [scrollY]="false">
      <div>
        <img src="assets/imgs/logo.png" alt="" height="120" width="80" />
        <h1>Welcome to Mervanto</h1>
        <h2>Tagline Here</h2>
      </div>
    </ion-content>
  `,
  styles: `
    div {
      display: flex;
      flex-direction: column;
      align-items: center;
      justify-content: center;
      height: 100%;
      background: var(--ion-toolbar-background);
      color: var(--ion-toolbar-color);
    }
    h2 {
      margin: 0;
      font-size: 1rem;
      font-weight: 400;
    }
  `,
})
export class WelcomePage {
  constructor() {
    const platform = inject(Platform);
    const splash = inject(Splash);
    effect((onCleanup) => {
      if (!platform.ready()) return;
      const timer = setTimeout(() => void splash.hide(), 100);
      onCleanup(() => clearTimeout(timer));
    });
  }
}
